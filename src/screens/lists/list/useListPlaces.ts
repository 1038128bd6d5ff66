import { useEffect, useMemo } from 'react';
import { getBoundingBox } from '@/map/geo';
import type { Bounds } from '@/map/geo/types';
import { type ListedPlace, toListedPlace } from '@/map/search/listedPlace';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { JoinedListItem } from '@/store/models/selectors';
import { isRemoved } from '../items/listItemsReducer';

const MARGIN_MILES = 5;

/** The area around the places, if any of them says where it is. */
function getListBounds(places: Pick<ListedPlace, 'longitude' | 'latitude'>[]): Bounds | undefined {
  const points = places.filter(({ longitude, latitude }) => longitude && latitude);
  return points.length > 0 ? getBoundingBox(points, MARGIN_MILES) : undefined;
}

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
