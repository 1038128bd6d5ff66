import { kebabCase } from '@/utils/words';
import { getSaveMediaItemPath } from './paths';

/**
 * The model types whose writes wait in the offline write queue while there is no connection. Users, trips,
 * waypoints, vehicles, flags, reports, surveys and reservations are only written with one.
 */
export type OfflineWritableType =
  'campgrounds' | 'waterStations' | 'dumpStations' | 'mediaItems' | 'reviews' | 'lists' | 'listItems';

/** Where a model is written. Media are read under one path and written under two. */
export const getWritePath = (model: { type: string; mediaType?: unknown }) =>
  model.type === 'mediaItems' ? getSaveMediaItemPath(model) : kebabCase(model.type);
