import type { ListedPlace } from '../search/listedPlace';
import type { SelectedResult } from '../search/types';

/** The selection is still on its way into the results. */
export const PENDING = -1;
export const NO_CARD = -2;

/** Less is no swipe. */
const SWIPE_DISTANCE = 30;

/** Where the selection stands among the results. */
export function getSelectionIndex(results: ListedPlace[], selection?: SelectedResult | null): number {
  if (!selection) return NO_CARD;
  const index = results.findIndex(({ locationId }) => locationId === selection.id);
  if (index >= 0) return index;
  return selection.origin === 'map' ? NO_CARD : PENDING;
}

/** The card to show after a drag: one further at most, and none beyond the ends. */
export function getIndexAfterSwipe(index: number, travel: number, count: number): number {
  'worklet';
  if (Math.abs(travel) <= SWIPE_DISTANCE) return index;
  const next = index - Math.sign(travel);
  return next >= 0 && next < count ? next : index;
}
