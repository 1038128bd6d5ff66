/*
 * Wraps the Turf functions so that bad coordinates give a fallback value where Turf would throw.
 * The Turf calls run inside attempt, which hands an error to the caller's own fallback: undefined,
 * 0, false or the input itself. Failures in points and distance are also sent to analytics, the
 * others stay silent.
 */
import turfBbox from '@turf/bbox';
import booleanPointInPolygon from '@turf/boolean-point-in-polygon';
import turfDistance from '@turf/distance';
import { featureCollection, point, polygon, points as turfPoints } from '@turf/helpers';
import union from '@turf/union';
import type { BBox, Feature, FeatureCollection, GeoJsonProperties, Point } from 'geojson';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { LngLat, Ring } from './types';

type GeoJson = Parameters<typeof turfBbox>[0];
type DistanceOptions = Parameters<typeof turfDistance>[2];
type PointOptions = Parameters<typeof turfPoints>[2];

/**
 * Catches what work throws while it runs; the rejection of a returned promise would pass by.
 */
function attempt<T, F>(work: () => T, failed: (error: unknown) => F): T | F {
  try {
    return work();
  } catch (error) {
    return failed(error);
  }
}

const nothing = () => undefined;

/**
 * The type comes first so that a report tells the text "5" from the number 5.
 */
const describe = (value: unknown) => `${typeof value}: ${value}`;

export const points = (
  coordinates: LngLat[],
  properties?: GeoJsonProperties,
  options?: PointOptions,
): FeatureCollection<Point> | undefined =>
  attempt(
    () => turfPoints(coordinates, properties ?? {}, options),
    (error) => {
      // The optional steps matter: coordinates may itself be missing, and an error thrown here
      // would escape attempt.
      AnalyticsService.exception('invalid_coordinates', error, {
        coord: coordinates?.[0],
        coordinateTypes: coordinates?.map?.((pair) => `${describe(pair?.[0])}, ${describe(pair?.[1])}`),
      });
      return undefined;
    },
  );

export const bbox = (geoJson: GeoJson): BBox | undefined => attempt(() => turfBbox(geoJson), nothing);

/**
 * The middle of the bounding box, not the centre of mass: many points crowded on one side don't
 * pull it over.
 */
export const center = (geoJson: GeoJson, options?: Parameters<typeof point>[2]): Feature<Point> | undefined =>
  attempt(() => {
    const [west, south, east, north] = turfBbox(geoJson);
    return point([(west + east) / 2, (south + north) / 2], {}, options);
  }, nothing);

export const distance = (from: LngLat, to: LngLat, options?: DistanceOptions): number =>
  attempt(
    () => turfDistance(from, to, options),
    (error) => {
      AnalyticsService.exception('invalid_coordinates', error, { from, to });
      return 0;
    },
  );

/** The ring may be open. */
export const isPointInsidePolygon = (at: [number | string, number | string], ring: Ring): boolean =>
  attempt(
    () => booleanPointInPolygon(at.map(Number), polygon([[...ring, ring[0]]])),
    () => false,
  );

/**
 * Interpolates in plain degrees: a quarter of the way from [0, 0] to [8, 4] is [2, 1]. A missing
 * end gives 0, 0, which hasValidCoords takes for no position.
 */
export function getPositionAlongTheLine(a?: LngLat, b?: LngLat, fraction = 0.5): LngLat {
  if (!a?.length || !b?.length) return [0, 0];
  return [a[0] * (1 - fraction) + b[0] * fraction, a[1] * (1 - fraction) + b[1] * fraction];
}

/** Joins areas that touch or overlap. Rings that make no area are given back as they came. */
export function regionUnion(rings?: Ring[]): Ring[] | undefined {
  if (!rings || rings.length < 2) return rings;
  return attempt(
    () => {
      // Turf's polygon throws for a ring that is open or has fewer than four positions; then all
      // rings come back unjoined.
      const joined = union(featureCollection(rings.map((ring) => polygon([ring]))))?.geometry;
      if (!joined) return rings;
      // A MultiPolygon nests its rings one level deeper than a Polygon, and flat removes that
      // level.
      return (joined.type === 'Polygon' ? joined.coordinates : joined.coordinates.flat()) as Ring[];
    },
    () => rings,
  );
}
