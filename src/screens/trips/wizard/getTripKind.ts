import type { TripAttributes } from '../types';

/** As reports name it. */
export const getTripKind = (trip?: TripAttributes) => (trip?.recommendStops ? 'recommended' : 'blank');
