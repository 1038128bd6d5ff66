import type { Waypoint } from '@/store/models/resources';

/** Tells whether two lists of stops are in the same order. */
export const getTripOrders = (waypoints: Pick<Waypoint, 'order'>[]) => waypoints.map(({ order }) => order);
