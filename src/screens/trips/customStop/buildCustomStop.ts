import type { TripStop } from '../types';

/** Leaves room for stops between. */
const ORDER_STEP = 99;

interface CustomStopValues {
  isTerminalStop?: boolean;
  [field: string]: unknown;
}

/** The form's values as a stop. The last one of the trip comes after the stop that was the last so far. */
export function buildCustomStop(
  { isTerminalStop, ...stop }: CustomStopValues,
  stops: Pick<TripStop, 'order'>[],
) {
  return isTerminalStop ? { ...stop, order: (stops.at(-1)?.order ?? 0) + ORDER_STEP } : stop;
}
