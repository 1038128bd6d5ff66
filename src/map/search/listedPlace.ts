import { standardizedCampgroundId } from '@/utils/campgrounds';

const CAMPGROUND = 'campground';

const stationTypes: Record<string, string | undefined> = {
  dumpStations: 'dump_station',
  waterStations: 'water_station',
};

/** A place in a list, on a card or as a pin, wherever its record came from. Fields that a record lacks are missing. */
export interface ListedPlace {
  /** The record's own id, which for a search result is not that of the place. */
  id: string;
  /** The kind of record. */
  type: string;
  /** The id by which pages, pins and lists know the place. */
  locationId: string;
  /** "campground", "water_station" or "dump_station". */
  locationType: string;
  longitude?: number;
  latitude?: number;
  name?: string;
  city?: string | null;
  /** The postal code of the state. */
  region?: string;
  regionName?: string | null;
  administrativeArea?: string | null;
  photoUrl?: string | null;
  photosCount?: number;
  /** 0 means not rated. */
  rating?: number | null;
  reviewsCount?: number;
  /** Decimal texts such as "12.50". */
  priceLow?: string | null;
  priceHigh?: string | null;
  pinType?: string | null;
  detailedCategory?: string;
  bookingMethod?: string | null;
  eligibleForScanning?: boolean;
  /** For the searched dates. */
  availabilityLabel?: string | null;
  firstComeFirstServe?: boolean;
  accommodationTypeNames?: string[];
}

/** A search result, a model of the store, or a row of the place search. */
export interface PlaceSource {
  id?: string | number;
  type?: string;
  locationId?: string | number;
  locationType?: string | null;
  longitude?: number | string | null;
  latitude?: number | string | null;
}

const toCoordinate = (value: PlaceSource['longitude']) =>
  value === null || value === '' || !Number.isFinite(Number(value)) ? undefined : Number(value);

const places = new WeakMap<object, ListedPlace>();

/** Always the same place for the same record, so that what shows it is not drawn again. A place stays as it is. */
export function toListedPlace(record: PlaceSource): ListedPlace {
  const known = places.get(record);
  if (known) return known;
  const { id, type = '', locationType, longitude, latitude } = record;
  const place: ListedPlace = {
    ...record,
    id: String(id),
    type,
    locationId: String(standardizedCampgroundId(record as Parameters<typeof standardizedCampgroundId>[0])),
    locationType: locationType ?? stationTypes[type] ?? CAMPGROUND,
    longitude: toCoordinate(longitude),
    latitude: toCoordinate(latitude),
  };
  places.set(record, place);
  places.set(place, place);
  return place;
}

/** Stations and campgrounds may have the same id. */
export const isSamePlace = (
  place: ListedPlace,
  { id, locationType = CAMPGROUND }: { id: string; locationType?: string },
) => place.locationId === id && place.locationType === locationType;
