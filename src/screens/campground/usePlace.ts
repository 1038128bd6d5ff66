import { useFocusEffect } from '@react-navigation/native';
import { useMemo } from 'react';
import { getCampground, getDumpStation, getWaterStation } from '@/actions/fetch';
import { useFetched } from '@/components/fetched';
import {
  makeSelectCampground,
  makeSelectDumpStation,
  makeSelectWaterStation,
} from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';

export interface PlaceParams {
  campgroundId?: string | number;
  /** Anything but a station is a campground. */
  locationType?: string;
}

const campground = { select: makeSelectCampground, fetch: getCampground };
const stations: Record<string, typeof campground | undefined> = {
  water_station: { select: makeSelectWaterStation as never, fetch: getWaterStation },
  dump_station: { select: makeSelectDumpStation as never, fetch: getDumpStation },
};

/** The stored record of a place, fetched anew whenever its screen comes to the front. */
export function usePlace({ campgroundId: id, locationType = '' }: PlaceParams) {
  const campgroundId = id ? String(id) : undefined;
  const { select, fetch } = stations[locationType] ?? campground;
  const place = useAppSelector(useMemo(() => select(campgroundId ?? ''), [select, campgroundId]));
  const fetched = useFetched(campgroundId ? fetch(campgroundId) : undefined);
  useFocusEffect(fetched.load);
  return { place, fetched };
}
