export * from './activeIds';
export * from './byType';
export * from './campgrounds';
export * from './currentUser';
export * from './joined';
export * from './named';
export * from './sorts';
export * from './users';
