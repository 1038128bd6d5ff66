import { camelCase, kebabCase } from '@/utils/words';

export const quarvelModelPaths = [
  'autopopulate-trips',
  'brand-discounts',
  'campgrounds',
  'campground-network-connectivities',
  'collections',
  'contests',
  'driving-links',
  'nearby-metro-driving-links',
  'dump-stations',
  'flags',
  'forum-topics',
  'instagram-posts',
  'list-items',
  'lists',
  'locations',
  'media-items',
  'network-reports',
  'nps-surveys',
  'offline-db-links',
  'operators',
  'photos',
  'reservations',
  'reservation-requests',
  'reviews',
  'trips',
  'users',
  'vehicles',
  'videos',
  'water-stations',
  'waypoints',
];

export const quarvelAuthPaths = ['oauth/token', 'oauth/token/info', 'reset-password'];

export const quarvelSearchPaths = [
  'autocomplete/addresses',
  'autocomplete/campgrounds',
  'autocomplete/cities',
  'autocomplete/places',
  'autocomplete/unified',
  'locations.geojson',
  'locations/app-filter-configs',
  'locations/filters',
  'locations/search-results',
  'fuel-stations',
  'isolines',
];

export const quarvelAlertPaths = [
  'orvo-availability-scans',
  'single-availability-scans',
  'availability-scans',
  'quarvel-alert-plans',
];

export const quarvelGenericPaths = ['obsolete-filters'];

export const isQuarvelAuthPath = (path: string) => quarvelAuthPaths.includes(path);
export const isQuarvelSearchPath = (path: string) => quarvelSearchPaths.includes(path);
export const isQuarvelAlertPath = (path: string) => quarvelAlertPaths.includes(path);
export const isQuarvelGenericPath = (path: string) => quarvelGenericPaths.includes(path);

const getFirstSegment = (path: string) => path.split('/', 1)[0];

export const isQuarvelModelPath = (path: string) =>
  !isQuarvelAuthPath(path) && !isQuarvelSearchPath(path) && quarvelModelPaths.includes(getFirstSegment(path));

export type ClientInstanceType =
  | 'quarvelAlertsInstance'
  | 'authInstance'
  | 'searchInstance'
  | 'quarvelModelInstance'
  | 'genericInstance'
  | 'basicInstance';

/** Which HTTP client serves a path; addresses of other hosts go through the plain one. */
export function getClientInstanceType(path: string): ClientInstanceType {
  if (isQuarvelAlertPath(path.replace(/\/[^/]*$/, ''))) return 'quarvelAlertsInstance';
  if (isQuarvelAuthPath(path)) return 'authInstance';
  if (isQuarvelSearchPath(path)) return 'searchInstance';
  if (isQuarvelModelPath(path)) return 'quarvelModelInstance';
  if (isQuarvelGenericPath(path)) return 'genericInstance';
  return 'basicInstance';
}

/** The model type that a path names: photos and videos are both media items. */
export function getTypeFromPath(path: string): string {
  const segment = getFirstSegment(path);
  return segment === 'photos' || segment === 'videos' ? 'mediaItems' : camelCase(segment);
}

export const getSaveMediaItemPath = (mediaItem: { mediaType?: unknown }) =>
  mediaItem.mediaType === 'Photo' ? 'photos' : 'videos';

/**
 * An id as one segment of a request path. Ids may come from links: one with a slash must not reach another
 * endpoint. Dots alone are encoded twice, since an address reads "%2E%2E" as a step up too.
 */
export function pathSegment(id: string | number): string {
  const text = String(id);
  return /^\.{1,2}$/.test(text) ? text.replaceAll('.', '%252E') : encodeURIComponent(text);
}

type ModelAddress = { type: string; id: string; mediaType?: unknown };

/** Where new models of a type are posted. Media are read under one path and written under two. */
export const getWritePath = (model: Omit<ModelAddress, 'id'>) =>
  model.type === 'mediaItems' ? getSaveMediaItemPath(model) : kebabCase(model.type);

/** Where a model is changed and deleted. */
export const getModelPath = (model: ModelAddress) => `${getWritePath(model)}/${pathSegment(model.id)}`;
