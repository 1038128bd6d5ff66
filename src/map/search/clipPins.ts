import turfBbox from '@turf/bbox';
import booleanPointInPolygon from '@turf/boolean-point-in-polygon';
import { lineString, polygon } from '@turf/helpers';
import isEqual from 'lodash/isEqual';
import type { PinCollection } from './getCampgroundGeoJSON';
import type { IsochroneShape } from './types';

/** The pins within the outline. */
export function clipPins(pins: PinCollection, { coordinates }: IsochroneShape): PinCollection {
  const isClosed = isEqual(coordinates[0], coordinates.at(-1));
  const ring = isClosed ? coordinates : [...coordinates, coordinates[0]];
  if (ring.length < 4) return pins;
  // With its box, the outline is followed only for the pins near it.
  const area = polygon([ring], {}, { bbox: turfBbox(lineString(ring)) });
  return { ...pins, features: pins.features.filter((pin) => booleanPointInPolygon(pin, area)) };
}
