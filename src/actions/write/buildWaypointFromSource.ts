/** What a stop can be made from: a search result, an autocomplete place, a stored place or a fuel station. */
export interface WaypointSource {
  id?: string;
  type?: string;
  placeType?: string | null;
  name?: string | null;
  region?: string | null;
  latitude?: number | null;
  longitude?: number | null;
  coordinates?: unknown;
  [field: string]: unknown;
}

const campgroundTypes = ['campground', 'campgroundSearchResults', 'campgrounds'];

type Kind = { subjectType?: string; waypointType: string };

function getKind({ type, placeType }: WaypointSource): Kind {
  if (type === 'fuelStations') return { subjectType: 'fuel-station', waypointType: 'fuel_station' };
  if (campgroundTypes.includes(type ?? '')) return { subjectType: 'campground', waypointType: 'campground' };
  if (placeType === 'address') return { waypointType: 'residential_address' };
  return { subjectType: 'place', waypointType: 'place' };
}

function getPosition({ latitude, longitude, coordinates }: WaypointSource) {
  if (typeof latitude === 'number' && typeof longitude === 'number') return { latitude, longitude };
  const { lat, lon } = (coordinates ?? {}) as { lat?: number | string; lon?: number | string };
  if (lat === undefined || lon === undefined) return {};
  return { latitude: Number.parseFloat(String(lat)), longitude: Number.parseFloat(String(lon)) };
}

function getName({ name, placeType, region }: WaypointSource) {
  const isNameEnough = !placeType || placeType === 'address' || placeType === 'state' || !region;
  return isNameEnough ? name : `${name}, ${region}`;
}

export function buildWaypointFromSource(source: WaypointSource, trip: { id: string }, order?: number) {
  const kind = getKind(source);
  return {
    type: 'waypoints',
    tripId: trip.id,
    ...getPosition(source),
    ...kind,
    ...(kind.subjectType && { subjectId: source.id }),
    name: getName(source),
    ...(order !== undefined && { order }),
  };
}
