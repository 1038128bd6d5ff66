import { isCampgroundSource, type PlaceRecord } from '@/actions/write/buildWaypointFromSource';
import { standardizedCampgroundId } from '@/utils/campgrounds';
import type { TripStop } from '../types';

type Stop = Pick<TripStop, 'waypointType' | 'subjectId'>;

/** Whether a stop is at this campground. Places of other kinds may have the same id. */
export function isStopAt(stop: Stop | null | undefined, place: PlaceRecord | null | undefined): boolean {
  if (!stop?.subjectId || !place || stop.waypointType !== 'campground' || !isCampgroundSource(place))
    return false;
  const id = standardizedCampgroundId(place);
  return String(id) === String(stop.subjectId);
}

/** The stop at a campground, which any of its records may name. */
export const findCampgroundStop = <T extends Stop>(
  stops: T[],
  place: PlaceRecord | null | undefined,
): T | undefined => stops.find((stop) => isStopAt(stop, place));
