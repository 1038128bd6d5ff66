import { camel, kebab } from '../naming';
import { filterDefinitions } from '../search/filterConfig';
import type { Place, Values } from '../types';

const flag = (value: unknown) => (value ? 't' : 'f');
const cents = (price: string | null) => (price === null ? null : Math.round(Number(price) * 100));
/** Columns with the attributes that fill them. */
const named = (attributes: string[]) =>
  attributes.map((name) => [kebab(name).replaceAll('-', '_'), name] as const);

const accommodations = 'cabin dispersed group horse rv standard tent tent_cabin yurt'.split(' ');
const accesses = ['boat', 'drive', 'hike', 'walk'];
const features = filterDefinitions
  .filter(({ id }) => id === 'features' || id === 'rv_features')
  .flatMap(({ options }) => options.map(({ value }) => [value, camel(value)] as const));

const plain = named([
  ...['id', 'name', 'slug', 'latitude', 'longitude', 'city', 'region', 'administrativeArea', 'category'],
  ...['detailedCategory', 'rating', 'reviewsCount', 'photosCount', 'videosCount', 'fiveStarReviewsCount'],
  ...['fourStarReviewsCount', 'threeStarReviewsCount', 'twoStarReviewsCount', 'oneStarReviewsCount'],
  ...['bookingMethod', 'photoUrl', 'maxVehicleLengthFt', 'description', 'aiDescription', 'address'],
  ...['directions', 'phoneNumber', 'reservationPhoneNumber', 'email', 'website', 'reservationUrl', 'feeInfo'],
  ...['reservationInfo', 'seasonStart', 'seasonEnd'],
]);
const flags = named(['claimed', 'partner', 'bookable', 'free', 'firstComeFirstServe', 'generalLocation']);

/** The values of the kind filters that a place belongs to. */
function locationTypesOf(place: Place): string[] {
  const isDispersed = place.detailedCategory === 'dispersed';
  return [
    place.detailedCategory,
    place.bookingMethod,
    isDispersed && !place.permitRequired && 'no_permit_required',
    isDispersed && place.accessTypes.includes('drive-in') && 'car_accessible_dispersed',
  ].filter((type): type is string => Boolean(type));
}

/** A campground as the offline database keeps it. */
export function campgroundRow(place: Place): Values {
  const row: Values = {};
  for (const [column, name] of plain) row[column] = place[name];
  for (const [column, name] of [...flags, ...features]) row[column] = flag(place[name]);
  for (const site of accommodations) {
    row[`accommodation_${site}`] = flag(place.accommodationTypes.includes(site.replace('_', '-')));
  }
  for (const access of accesses) row[`access_${access}`] = flag(place.accessTypes.includes(`${access}-in`));
  row.permit_required = place.permitRequired === null ? null : flag(place.permitRequired);
  row.price_low_cents = cents(place.priceLow);
  row.price_high_cents = cents(place.priceHigh);
  row.detailed_pin_type = place.bookingMethod === 'instant' ? 'instant' : place.detailedCategory;
  row.location_types = JSON.stringify(locationTypesOf(place));
  return row;
}
