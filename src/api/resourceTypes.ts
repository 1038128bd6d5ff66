import { kebabCase } from '@/utils/words';
import { getSaveMediaItemPath } from './paths';

/** The model types whose writes wait in the offline write queue while there is no connection. */
export const offlineWritableTypes = [
  'campgrounds',
  'waterStations',
  'dumpStations',
  'mediaItems',
  'reviews',
  'lists',
  'listItems',
] as const;

export type OfflineWritableType = (typeof offlineWritableTypes)[number];

/** What the app creates, edits or deletes, but only with a connection. */
export const onlineWritableTypes = [
  'users',
  'trips',
  'waypoints',
  'vehicles',
  'flags',
  'networkReports',
  'npsSurveys',
  'reservations',
  'reservationRequests',
] as const;

export type WritableType = OfflineWritableType | (typeof onlineWritableTypes)[number];

/** Where a model is written. Media are read under one path and written under two. */
export const getWritePath = (model: { type: string; mediaType?: unknown }) =>
  model.type === 'mediaItems' ? getSaveMediaItemPath(model) : kebabCase(model.type);
