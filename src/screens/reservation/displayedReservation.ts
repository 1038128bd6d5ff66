import { createSelector } from 'reselect';
import type { ReservationItem } from '@/store/models/resources';
import {
  selectCampgrounds,
  selectNamed,
  selectReservationItems,
  selectReservations,
} from '@/store/models/selectors';
import { selectDisplayedReservationCampgroundId, selectDisplayedReservationId } from '@/store/ui/uiSelectors';
import { camelCase } from '@/utils/words';

export const selectDisplayedReservation = selectNamed(selectReservations, selectDisplayedReservationId);
export const selectDisplayedReservationCampground = selectNamed(
  selectCampgrounds,
  selectDisplayedReservationCampgroundId,
);

export const selectReservationItemsByDisplayedReservationId = createSelector(
  [selectReservationItems, selectDisplayedReservationId],
  (items, reservationId) => {
    if (!items || !reservationId) return undefined;
    const byCategory: Record<string, ReservationItem[]> = {};
    for (const item of Object.values(items)) {
      if (item.reservationId !== reservationId) continue;
      const category = camelCase(item.category ?? '');
      byCategory[category] ??= [];
      byCategory[category].push(item);
    }
    return byCategory;
  },
);
