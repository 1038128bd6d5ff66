// For screens that load on their own. What stands from the start (src/app, src/navigation) imports from the
// folders instead: this file would bring the whole kit. The lists stand apart for the library they need.
export * from './bottomSheet';
export * from './bulletedList';
export * from './button';
export * from './card';
export * from './fetched';
export * from './footer';
export * from './hooks';
export * from './icon';
export * from './image';
export * from './input';
export * from './loadingOverlay';
export * from './offlineGuard';
export * from './scroll';
export * from './spinner';
export * from './starRating';
export * from './text';
export * from './theme';
export * from './touchable';
export * from './view';
