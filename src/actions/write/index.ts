export {
  getWriteResult,
  hasFailed,
  type WriteCommand,
  type WriteResult,
} from '@/actions/writeQueue/writeCommand';
export type { Changeset, Draft } from '@/store/models/drafts';
export {
  buildWaypointFromSource,
  isCampgroundSource,
  type PlaceRecord,
  type WaypointSource,
} from './buildWaypointFromSource';
export * from './campgrounds';
export * from './listItems';
export * from './lists';
export * from './mediaItems';
export { patchWaypointOrders } from './patchWaypointOrders';
export * from './reports';
export * from './reservations';
export * from './reviews';
export * from './trips';
export * from './users';
export * from './vehicles';
export * from './waypoints';
