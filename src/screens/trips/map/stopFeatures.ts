import type { Feature, FeatureCollection, Point } from 'geojson';
import type { SelectedResult } from '@/map/search/types';
import type { FuelStation } from '@/store/models/resources';
import { isAndroid } from '@/utils/platform';
import { pinIcons } from '../constants';
import { pinIcon } from '../helpers/pinIcon';
import type { TripStop } from '../types';

type Selection = Pick<SelectedResult, 'id' | 'type'> | null | undefined;

const toNumbers = (longitude: unknown, latitude: unknown) => {
  const coordinates = [longitude, latitude].map((value) => Number(value ?? Number.NaN));
  return coordinates.every(Number.isFinite) ? coordinates : undefined;
};

function toPoint(id: string, coordinates: number[] | undefined, properties: object): Feature<Point>[] {
  // Map engines drop ids that are texts, so the properties name it as well.
  return coordinates
    ? [{ type: 'Feature', id, geometry: { type: 'Point', coordinates }, properties: { id, ...properties } }]
    : [];
}

interface StopLook {
  isFuel: boolean;
  isLast: boolean;
  isSelected: boolean;
}

/** Android draws the pictures at other sizes. */
export function getIconSize({ isFuel, isLast, isSelected }: StopLook, onAndroid = isAndroid) {
  if (!onAndroid) return 1;
  if (isFuel) return isSelected ? 0.65 : 0.75;
  if (isLast) return isSelected ? 0.85 : 0.75;
  return isSelected ? 0.6 : 1.5;
}

/** The pins of a trip's stops, numbered in travel order. */
export function getStopFeatures(
  stops: TripStop[],
  isRoundTrip?: boolean | null,
  selection?: Selection,
): FeatureCollection<Point> {
  let lastNumber = 0;
  const features = stops.flatMap(({ id, waypointType, longitude, latitude }, index) => {
    const isLast = index === stops.length - 1;
    const isSelected = selection?.type === 'waypoints' && String(selection.id) === String(id);
    const kind = pinIcon(waypointType, isRoundTrip, isLast);
    const isFuel = kind === 'pinGas';
    if (kind === 'pinNumber') lastNumber += 1;
    return toPoint(String(id), toNumbers(longitude, latitude), {
      type: 'waypoints',
      index,
      icon: `${pinIcons[kind]}${isSelected ? '_active' : ''}`,
      iconSize: getIconSize({ isFuel, isLast, isSelected }),
      isSelected,
      isLast,
      textField: kind === 'pinNumber' ? String(lastNumber) : '',
      textSort: isSelected ? 0 : 1,
      sortKey: isSelected ? 1000 : isFuel ? -1 : index + 1,
    });
  });
  return { type: 'FeatureCollection', features };
}

export function getFuelFeatures(stations: FuelStation[], selectedId?: string): FeatureCollection<Point> {
  const features = stations.flatMap(({ id, name, bigRig, fuelTypes, longitude, latitude }, index) => {
    const isSelected = String(id) === selectedId;
    return toPoint(String(id), toNumbers(longitude, latitude), {
      type: 'fuelStations',
      index,
      name,
      bigRig: Boolean(bigRig),
      fuelTypes,
      isSelected,
      icon: isSelected ? 'fuel-marker-active' : 'fuel-marker',
      sortKey: isSelected ? 2 : 1,
    });
  });
  return { type: 'FeatureCollection', features };
}
