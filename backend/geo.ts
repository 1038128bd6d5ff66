import { fromGeoJSON } from '@mapbox/polyline';
import { destination } from '@turf/destination';
import { distance } from '@turf/distance';
import type { Database } from './database';

export type Point = [longitude: number, latitude: number];

const units = 'miles';

export const milesBetween = (from: Point, to: Point): number => distance(from, to, { units });

export const lengthOf = (line: Point[]): number =>
  line.slice(1).reduce((miles, point, index) => miles + milesBetween(line[index] as Point, point), 0);

export const pointAt = (from: Point, miles: number, bearing: number): Point =>
  destination(from, miles, bearing, { units }).geometry.coordinates as Point;

export const encodePolyline = (coordinates: Point[]): string =>
  fromGeoJSON({ type: 'LineString', coordinates });

export interface Town {
  name: string;
  region: string;
  regionName: string;
}

export function nearestTown(db: Database, longitude: number, latitude: number): Town | undefined {
  let nearest: Town | undefined;
  let distance = Number.POSITIVE_INFINITY;
  for (const place of db.other('places').values()) {
    const miles = milesBetween([longitude, latitude], [Number(place.longitude), Number(place.latitude)]);
    if (place.placeType !== 'city' || miles >= distance) continue;
    distance = miles;
    nearest = place as unknown as Town;
  }
  return nearest;
}
