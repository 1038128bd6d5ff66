import type { Feature, FeatureCollection, Point } from 'geojson';
import type { ListedPlace } from '../search/listedPlace';
import type { SelectedResult } from '../search/types';

interface PinOptions {
  selectedResult?: Pick<SelectedResult, 'id'> | null;
  /** The pins mark a searched point, not a place. */
  isSearch?: boolean;
}

type Properties = Record<string, unknown>;

const SEARCH_PIN = 'pin-search-location';

function pinLook(base: string, isSelected: boolean, available: unknown) {
  if (isSelected) return { icon: `${base}_active`, sortKey: 1000 };
  // Places without a vacancy lie below the others.
  return available === false
    ? { icon: `${base}_gray`, sortKey: 0 }
    : { icon: `${base}_inactive`, sortKey: 100 };
}

function baseIcon(pinType: unknown, bookingMethod: unknown) {
  if (pinType) return String(pinType);
  return bookingMethod === 'instant' || bookingMethod === 'request' ? bookingMethod : 'established';
}

/** What the pin layers read of a place. */
function pinProperties(
  place: Properties,
  index: number,
  { selectedResult, isSearch }: PinOptions,
): Properties {
  const { id, available, rating } = place;
  const bookingMethod = place.bookingMethod ?? place.booking_method;
  const pinType = place.pinType ?? place.pin_type;
  const isSelected = Boolean(selectedResult) && String(selectedResult?.id) === String(id);
  const { icon, sortKey } = pinLook(baseIcon(pinType, bookingMethod), isSelected, available);
  return {
    id,
    key: id,
    rating,
    isSelected,
    icon: isSearch ? SEARCH_PIN : icon,
    index,
    sortKey,
    bookingMethod,
    type: 'campgroundSearchResults',
    pinType,
  };
}

export function pinsOfPlaces(places: ListedPlace[], options: PinOptions = {}): FeatureCollection<Point> {
  const features: Feature<Point>[] = [];
  for (const { locationId: id, longitude, latitude, rating, bookingMethod, pinType } of places) {
    // The map of a phone may crash on a point that is none.
    if (longitude === undefined || latitude === undefined) continue;
    const pin = { id, rating: Math.floor(rating ?? 0), bookingMethod, pinType };
    features.push({
      type: 'Feature',
      id,
      geometry: { type: 'Point', coordinates: [longitude, latitude] },
      properties: pinProperties(pin, features.length, options),
    });
  }
  return { type: 'FeatureCollection', features };
}

/** Adds what is missing. Five times as fast as spreading both, which counts with 20,000 pins. */
function withOthers(own: Properties, others: Properties | null): Properties {
  for (const key in others) if (!(key in own)) own[key] = others[key];
  return own;
}

/** A new collection each time: the map draws a change only when it is given another one. */
export function pinsOfGeoJson(
  geoJson: FeatureCollection<Point>,
  options: PinOptions = {},
): FeatureCollection<Point> {
  const features: Feature<Point>[] = geoJson.features.map(({ id, geometry, properties }, index) => ({
    type: 'Feature',
    id,
    geometry,
    properties: withOthers(pinProperties(properties ?? {}, index, options), properties),
  }));
  return { ...geoJson, features };
}
