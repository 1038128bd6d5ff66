/*
 * Finds the stored campground, water station or dump station that belongs to an id and a type. The
 * id first goes through getCurrentId, then a selector built for that id and type reads the store.
 */
import { useMemo } from 'react';
import { getCurrentId } from '@/actions/writeQueue/serverIds';
import {
  makeSelectCampground,
  makeSelectDumpStation,
  makeSelectWaterStation,
} from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import type { RootState } from '@/store/types';
import type { LocationModel } from '../../LocationRecord';

type Select = (state: RootState) => LocationModel | undefined;

/**
 * Keyed by the type that places carry; another type finds no maker, and the hook then gives
 * undefined.
 */
const makers: Record<string, (id: string) => Select> = {
  campgrounds: makeSelectCampground,
  waterStations: makeSelectWaterStation,
  dumpStations: makeSelectDumpStation,
};

interface Place {
  locationId?: string;
  locationType?: string;
}

/** The stored model of a place, also by the id that it had while it waited. */
export function useLocationModel({ locationId, locationType }: Place): LocationModel | undefined {
  const id = useAppSelector(() => locationId && getCurrentId(locationId));
  // Built again only when the id or type changes, so renders in between share one selector.
  const select = useMemo(
    () => (id && locationType ? makers[locationType]?.(id) : undefined),
    [id, locationType],
  );
  return useAppSelector((state) => select?.(state));
}
