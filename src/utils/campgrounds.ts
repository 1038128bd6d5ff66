import { camelCase } from './words';

/** Names of the pin categories. */
export const categoryMapping: Record<string, string> = {
  dispersed: 'Dispersed Camping',
  rv_park: 'RV Park',
  public: 'Public Campground',
  private: 'Private Campground',
  request: 'Private Campground',
  instant: 'Private Campground',
  overnight_parking: 'Overnight Parking',
  dump: 'Dump Station',
  water: 'Water Station',
};

export const generalLocationTypeMapping: Record<string, string> = {
  waterStations: 'Water Station',
  dumpStations: 'Dump Station',
  campgrounds: 'Campground',
};

export const editTypeMapping: Record<string, string> = { edit: 'Edit', flag: 'Report' };

export const waterDumpOvernightPinTypesAsArray = ['water', 'dump', 'overnight_parking'];

interface Place {
  id?: string;
  type?: string;
  category?: string | null;
  detailedCategory?: string | null;
  locationId?: string | number;
  accommodationTypes?: unknown;
  bookingMethod?: unknown;
  city?: unknown;
  name?: unknown;
  partner?: unknown;
  regionName?: unknown;
}

type EventPlace = Omit<Place, 'category' | 'detailedCategory'>;
type MaybePlace = Place | null | undefined;

const lookUp = (mapping: Record<string, string>, key: unknown): string | undefined =>
  typeof key === 'string' && Object.hasOwn(mapping, key) ? mapping[key] : undefined;

export const generalLocationTypeMap = (type: unknown) => lookUp(generalLocationTypeMapping, type);
export const editTypeMap = (type: unknown) => lookUp(editTypeMapping, type);

export const getCampgroundEventParams = (campground: EventPlace | null | undefined) => ({
  accommodationTypes: campground?.accommodationTypes,
  bookingMethod: campground?.bookingMethod,
  campgroundId: campground?.id,
  city: campground?.city,
  name: campground?.name,
  partner: campground?.partner,
  regionName: campground?.regionName,
});

/** A search result has an id of its own beside that of the place it stands for. */
export function standardizedCampgroundId(model: MaybePlace): string | undefined {
  return model?.type === 'locationSearchResults' ? String(model.locationId) : model?.id;
}

export const hasCampgroundRatings = (rating?: number | null): boolean => Boolean(rating && rating > 0);

export const isStatePark = (model: MaybePlace) => model?.category === 'state_park';
export const isNationalPark = (model: MaybePlace) => model?.category === 'national_park';
export const isDispersed = (model: MaybePlace) => model?.category === 'dispersed';

const stationCategories: Record<string, string> = { waterStations: 'water', dumpStations: 'dump' };

export function getAbbreviatedCategory(model: Place): string | undefined {
  if (model.type === 'campgrounds') return model.detailedCategory ?? undefined;
  return lookUp(stationCategories, model.type) ?? '';
}

export const locationAddEditMode = (model: Place): string | undefined =>
  lookUp(stationCategories, model.type) ?? model.detailedCategory ?? undefined;

interface LayoutItem {
  id?: string;
  content?: LayoutItem[];
}

interface Filter {
  id: string;
  options?: { value: string }[] | null;
}

/** The option values of each filter that the panel layout names, all in camel case. */
export function getCampgroundInfo(
  layout: unknown,
  filters: Filter[] | null | undefined,
  info: Record<string, string[]> = {},
): Record<string, string[]> {
  if (!Array.isArray(layout)) return info;
  for (const { id, content } of layout as LayoutItem[]) {
    if (content) {
      getCampgroundInfo(content, filters, info);
      continue;
    }
    const filter = id && filters?.find((candidate) => candidate.id === id);
    if (filter) info[camelCase(id)] = (filter.options ?? []).map(({ value }) => camelCase(String(value)));
  }
  return info;
}
