import type { PickedPlace } from '@/map/autocomplete/types';
import { getPlaceLabel } from '@/map/search/getPlaceLabel';
import type { Coordinates } from '../wizard/CreateQuarvelAlertContext';
import type { PlaceRecord } from '../wizard/getPrefill';

/** A picked place as the wizard calls it from then on. */
export function renderAutoCompleteResultLocation(result: PickedPlace): string | undefined {
  if (result.type === 'nearMe') return 'Near me';
  const { type, placeType, name, region } = result as Exclude<PickedPlace, { type: 'nearMe' }>;
  if (type !== 'campground' && type !== 'place') return undefined;
  return type === 'place' && placeType === 'city' ? getPlaceLabel({ name, region }) : name;
}

const toCoordinates = (latitude: unknown, longitude: unknown): Coordinates | undefined => {
  const isMissing = [latitude, longitude].some(
    (value) => value === undefined || value === null || value === '',
  );
  return isMissing ? undefined : { latitude: Number(latitude), longitude: Number(longitude) };
};

/** Searches write the longitude first. */
export function getCoordsFromFilterParams(filterParams?: { around?: string }): Coordinates | undefined {
  const [longitude, latitude] = filterParams?.around?.split(',') ?? [];
  return toCoordinates(latitude, longitude);
}

export function getLocationCoordinates({ type, attributes }: PlaceRecord): Coordinates | undefined {
  const { latitude, longitude, filterParams } = attributes ?? {};
  return type === 'campgrounds' || type === 'campground'
    ? toCoordinates(latitude, longitude)
    : getCoordsFromFilterParams(filterParams);
}
