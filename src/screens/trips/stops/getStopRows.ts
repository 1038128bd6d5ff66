import minBy from 'lodash/minBy';
import type { TripStop } from '../types';

export interface StopRow {
  key: string;
  stop: TripStop;
  /** Counts from 0; fuel stops are not counted. */
  index?: number;
  isDestination: boolean;
}

/** The stops in travel order. A round trip ends where it began. */
export function getStopRows(stops: TripStop[], isRoundTrip?: boolean | null): StopRow[] {
  const start = isRoundTrip ? minBy(stops, ({ order }) => order ?? 0) : undefined;
  const rows = start ? [...stops, start] : stops;
  let count = 0;
  return rows.map((stop, position) => {
    const isDestination = position === rows.length - 1;
    return {
      key: `waypoint-${stop.id}${start && isDestination ? '-round' : ''}`,
      stop,
      index: stop.waypointType === 'fuel_station' ? undefined : count++,
      isDestination,
    };
  });
}
