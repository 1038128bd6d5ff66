import maxBy from 'lodash/maxBy';
import type { Database } from '../database';
import { milesBetween, type Point } from '../geo';
import type { Place, Trip, Waypoint } from '../types';
import { forgetRoute, getLegs, type Leg } from './legs';
import { createCampgroundStop, DESTINATION_ORDER, renumber, stopsOf } from './stops';

const DEFAULT_MILES = 200;
/** No night so soon before the next one that is planned already. */
const SHORTEST_PART = 0.3;
const MILES_FROM_ROUTE = 35;
/** How far one more star is worth driving. */
const MILES_PER_STAR = 6;

function isInBudget({ free, priceLow, priceHigh }: Place, band: unknown): boolean {
  if (band === 'free') return free === true;
  const limit = Number(/^under(\d+)$/.exec(String(band))?.[1]);
  if (limit) return free === true || (priceLow !== null && Number(priceLow) < limit);
  return band !== 'over100' || Number(priceHigh) > 100;
}

interface Night {
  after: Waypoint;
  near: Point;
}

/** Where a day's drive ends, counted from each night that is planned already. */
function findNights(legs: Leg[], getLength: (leg: Leg) => number, target: number): Night[] {
  const nights: Night[] = [];
  let left = target;
  for (const leg of legs) {
    const length = getLength(leg);
    for (; left < length - SHORTEST_PART * target; left += target) {
      const index = Math.floor((Math.max(0, left) / length) * (leg.line.length - 1));
      nights.push({ after: leg.from, near: leg.line[index] as Point });
    }
    left = leg.to.waypointType === 'campground' ? target : left - length;
  }
  return nights;
}

/** Replaces the unlocked campground stops by good ones along the way. Gives whether it found what it looked for. */
export function recommendStops(db: Database, trip: Trip): boolean {
  const isReplaceable = ({ waypointType, locked, order }: Waypoint) =>
    waypointType === 'campground' && !locked && order > 0 && order < DESTINATION_ORDER;
  const replaced = stopsOf(db, trip.id).filter(isReplaceable);
  for (const { id } of replaced) db.waypoints.delete(id);
  forgetRoute(trip);

  const legs = getLegs(db, trip);
  const isByMiles = Boolean(trip.distanceMode);
  const target = Number(isByMiles ? trip.targetDistanceMiles : trip.targetDriveTime) || DEFAULT_MILES;
  const nights = findNights(legs, (leg) => (isByMiles ? leg.miles : leg.minutes), target);
  const longest = maxBy(legs, 'miles');
  // A trip of a day still gets a place for the night.
  if (nights.length === 0 && longest && !legs.some(({ to }) => to.waypointType === 'campground'))
    nights.push({ after: longest.from, near: longest.line[Math.floor(longest.line.length / 2)] as Point });

  const vehicle = db.other('vehicles').get(trip.vehicleId ?? '');
  const accommodation = vehicle?.vehicleType === 'rv' ? 'rv' : 'tent';
  const taken = new Set(stopsOf(db, trip.id).map(({ subjectId }) => subjectId));
  const candidates = db.places.where(
    (place) =>
      place.type === 'campgrounds' &&
      place.accommodationTypes.includes(accommodation) &&
      isInBudget(place, trip.targetPrice),
  );
  const sequence = stopsOf(db, trip.id);
  const found: { after: Waypoint; stop: Waypoint }[] = [];
  for (const { after, near } of nights) {
    const best = candidates
      .filter(({ id }) => !taken.has(id))
      .map((place) => ({ place, miles: milesBetween(near, [place.longitude, place.latitude]) }))
      .filter(({ miles }) => miles <= MILES_FROM_ROUTE)
      .sort((a, b) => a.miles - b.miles - (a.place.rating - b.place.rating) * MILES_PER_STAR)[0];
    if (!best) continue;
    taken.add(best.place.id);
    const last = found.at(-1);
    const stop = createCampgroundStop(db, trip.id, 1, best.place);
    sequence.splice(sequence.indexOf(last?.after === after ? last.stop : after) + 1, 0, stop);
    found.push({ after, stop });
  }
  renumber(sequence);
  trip.filterParams = { accommodations: accommodation };
  forgetRoute(trip);
  if (found.length === 0 && nights.length > 0) {
    for (const stop of replaced) db.waypoints.put(stop);
    return false;
  }
  return true;
}
