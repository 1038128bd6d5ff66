import { categoryMapping, generalLocationTypeMap } from '@/utils/campgrounds';

type Params = Record<string, unknown>;

const discountProgram = (partner: unknown) => (partner === 'premium' ? 'weekday' : partner || 'none');

function getBookingType({ bookingMethod, reservable }: Params) {
  return bookingMethod || (reservable ? 'reservable' : 'first come first served');
}

function placeProperties(params: Params): Params {
  switch (params.type) {
    case 'campgrounds':
      return {
        'accommodation type': params.accommodationTypes,
        category: categoryMapping[String(params.detailedCategory)],
        'campground booking type': getBookingType(params),
        'quarvel alerts eligible': params.eligibleForScanning,
        city: params.city,
        'orvo discount program': discountProgram(params.partner),
      };
    case 'waterStations':
    case 'dumpStations':
      return { category: generalLocationTypeMap(params.type), city: params.city };
    case 'locationSearchResults':
      return {
        'orvo discount program': discountProgram(params.partner),
        category: categoryMapping[String(params.pinType)],
      };
    default:
      return {};
  }
}

/** Of a place's model, a search result, or what the booking and media screens know of a campground. */
export function handleCampgroundEvent(params: Params): Params {
  const isSearchResult = params.type === 'locationSearchResults' && params.locationId !== undefined;
  return {
    'campground id': isSearchResult ? String(params.locationId) : (params.id ?? params.campgroundId),
    'campground name': params.name,
    state: params.regionName,
    ...('mediaType' in params ? { 'media type': params.mediaType } : placeProperties(params)),
  };
}
