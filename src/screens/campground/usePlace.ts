import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { getCampground, getDumpStation, getWaterStation } from '@/actions/fetch';
import {
  makeSelectCampground,
  makeSelectDumpStation,
  makeSelectWaterStation,
} from '@/store/models/selectors';
import { useAppDispatch, useAppSelector } from '@/store/react';

export interface PlaceParams {
  campgroundId?: string;
  /** Anything but a station is a campground. */
  locationType?: string;
}

const campground = { select: makeSelectCampground, fetch: getCampground };
const stations: Record<string, typeof campground | undefined> = {
  water_station: { select: makeSelectWaterStation as never, fetch: getWaterStation },
  dump_station: { select: makeSelectDumpStation as never, fetch: getDumpStation },
};

/** The stored record of a place, fetched anew whenever its screen comes to the front. */
export function usePlace({ campgroundId, locationType = '' }: PlaceParams) {
  const dispatch = useAppDispatch();
  const { select, fetch } = stations[locationType] ?? campground;
  const place = useAppSelector(useMemo(() => select(campgroundId ?? ''), [select, campgroundId]));
  const [isLoading, setIsLoading] = useState(true);
  const refresh = useCallback(async () => {
    setIsLoading(true);
    if (campgroundId) await dispatch(fetch(campgroundId));
    setIsLoading(false);
  }, [dispatch, fetch, campgroundId]);
  useFocusEffect(useCallback(() => void refresh(), [refresh]));
  return { place, isLoading, refresh };
}
