import { useEffect, useMemo } from 'react';
import { type ListedPlace, toListedPlace } from '@/map/search/listedPlace';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { JoinedListItem } from '@/store/models/selectors';
import { isRemoved } from '../items/listItemsReducer';
import { getListBounds } from './getListBounds';

/** The rows' places as the map takes them, and the area around them. */
export function useListPlaces(listId: string | undefined, rows: JoinedListItem[]) {
  const listItemsLength = rows.length;
  const campgroundsLength = rows.filter(({ meta }) => meta.campground).length;
  useEffect(() => {
    if (campgroundsLength === listItemsLength) return;
    const error = new Error('no campground for list item');
    const params = { listId, listItemsLength, campgroundsLength };
    AnalyticsService.exception('no_campground_for_list_item', error, params);
  }, [listId, listItemsLength, campgroundsLength]);

  return useMemo(() => {
    const places: ListedPlace[] = rows.flatMap((item) =>
      item.meta.campground && !isRemoved(item) ? [toListedPlace(item.meta.campground)] : [],
    );
    return { places, bounds: getListBounds(places) };
  }, [rows]);
}
