import type { AlertForm } from '../wizard/CreateQuarvelAlertContext';

const searchTypes = ['campground', 'campgrounds', 'places', 'place'];

/** The server knows campgrounds and places to search around, and nothing else. */
export const mapToAllowedType = (type?: string) =>
  type && searchTypes.includes(type) ? type : 'campgrounds';

/** An alert as it is sent; none as long as it lacks what it must have. */
export function getScanRequest({ campgrounds, searchLocation, minimumNights, startDate, phone }: AlertForm) {
  if (!campgrounds?.length || !searchLocation) return undefined;
  const { id = '', type } = searchLocation;
  return {
    attributes: { minimumNights, startDate, phone },
    relationships: {
      campgrounds: { data: campgrounds.map((campground) => ({ id: campground.id, type: 'campgrounds' })) },
      searchLocation: { data: { id, type: mapToAllowedType(type) } },
    },
  };
}
