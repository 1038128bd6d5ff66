import type { LngLat } from '../geo/types';

/** Where the map opens: the middle of the country. */
export const defaultCoordinator: LngLat = [-98.5795, 38.8283];
