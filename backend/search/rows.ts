import type { Place, Values } from '../types';
import type { Criteria } from './criteria';
import { isBlocked } from './matches';

const siteNames: Record<string, string> = {
  tent: 'Tents',
  rv: 'RVs',
  cabin: 'Cabins',
  yurt: 'Yurts',
  'tent-cabin': 'Tent Cabins',
  dispersed: 'Dispersed',
  group: 'Group',
  horse: 'Equestrian',
};

const locationTypes = {
  campgrounds: 'campground',
  'water-stations': 'water_station',
  'dump-stations': 'dump_station',
};

const pinTypeOf = (place: Place) => (place.bookingMethod === 'instant' ? 'instant' : place.detailedCategory);

function availabilityOf(place: Place, criteria: Criteria): string | null {
  if (!criteria.startDate || !criteria.endDate || place.type !== 'campgrounds') return null;
  const blocked = isBlocked(place, criteria);
  if (blocked === null) return place.firstComeFirstServe ? null : 'unknown_availability';
  return blocked ? 'unavailable' : 'available';
}

/** One row of the result list. */
export const searchRow = (place: Place, criteria: Criteria, fields?: string[]) => {
  const attributes: Values = {
    'location-id': Number(place.id),
    'location-type': locationTypes[place.type],
    name: place.name,
    slug: place.slug,
    latitude: place.latitude,
    longitude: place.longitude,
    city: place.city,
    region: place.region,
    'region-name': place.regionName,
    'administrative-area': place.administrativeArea,
    rating: place.rating,
    'reviews-count': place.reviewsCount,
    'photos-count': place.photosCount,
    'videos-count': place.videosCount,
    'photo-url': place.photoUrl,
    'price-low': place.priceLow,
    'price-high': place.priceHigh,
    'booking-method': place.bookingMethod,
    'pin-type': pinTypeOf(place),
    'accommodation-type-names': place.accommodationTypes.map((site) => siteNames[site] ?? site),
    'availability-label': availabilityOf(place, criteria),
    'first-come-first-serve': place.firstComeFirstServe,
    'eligible-for-scanning': place.eligibleForScanning,
  };
  const shown = fields ? Object.entries(attributes).filter(([name]) => fields.includes(name)) : null;
  return {
    // A result is no place: its own id never fetches one.
    id: `${locationTypes[place.type]}-${place.id}`,
    type: 'location-search-results',
    attributes: shown ? Object.fromEntries(shown) : attributes,
  };
};

/** One pin of the map. */
export const pinFeature = (place: Place, criteria: Criteria) => ({
  type: 'Feature',
  id: Number(place.id),
  geometry: { type: 'Point', coordinates: [place.longitude, place.latitude] },
  properties: {
    id: Number(place.id),
    rating: Math.round(place.rating),
    booking_method: place.bookingMethod,
    pin_type: pinTypeOf(place),
    available: availabilityOf(place, criteria) !== 'unavailable',
    location_type: locationTypes[place.type],
  },
});
