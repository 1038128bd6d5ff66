export type { CampgroundShapeSourceProps } from './CampgroundShapeSource';
export { CampgroundShapeSource } from './CampgroundShapeSource';
export { OfflineOverlay } from './OfflineOverlay';
export { Route } from './Route';
