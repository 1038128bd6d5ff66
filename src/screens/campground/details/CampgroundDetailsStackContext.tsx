import { NavigationContext } from '@react-navigation/native';
import mapValues from 'lodash/mapValues';
import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import {
  makeSelectAdminAreaForCampground,
  makeSelectAlertsForCampground,
  makeSelectCampground,
  makeSelectCellServiceForCampground,
  makeSelectDumpStation,
  makeSelectMediaItemsForCampground,
  makeSelectMediaItemsForStation,
  makeSelectReviewForCampground,
  makeSelectWaterStation,
} from '@/store/models/selectors';
import { useAppStore } from '@/store/react';
import {
  makeSelectFetchState,
  makeSelectIsLoadingMediaItemsForResource,
  makeSelectIsLoadingReviewsForResource,
} from '@/store/requests/requestsSelectors';
import type { RootState } from '@/store/types';

/** Anything but a station is a campground. */
const stations: Record<string, { path: string; makeSelect: typeof makeSelectWaterStation } | undefined> = {
  water_station: { path: 'water-stations', makeSelect: makeSelectWaterStation },
  dump_station: { path: 'dump-stations', makeSelect: makeSelectDumpStation as typeof makeSelectWaterStation },
};

function makeIsLoadingLocation(path: string, id: string) {
  const selectFetchState = makeSelectFetchState(`${path}/${id}`);
  return (state: RootState) => selectFetchState(state) === 'loading';
}

/** Ids are unique within a type only: a station has no part in what belongs to the campground of the same id. */
function makeStationSelectors(id: string, { path, makeSelect }: NonNullable<(typeof stations)[string]>) {
  return {
    id,
    selectCampground: makeSelect(id),
    selectCampgroundMedia: makeSelectMediaItemsForStation(path, makeSelect(id)),
    selectIsLoadingLocation: makeIsLoadingLocation(path, id),
  };
}

function makeCampgroundSelectors(id: string) {
  return {
    id,
    selectCampground: makeSelectCampground(id),
    selectCampgroundAdminArea: makeSelectAdminAreaForCampground(id),
    selectCampgroundAlerts: makeSelectAlertsForCampground(id),
    selectCampgroundReviews: makeSelectReviewForCampground(id),
    selectCampgroundMedia: makeSelectMediaItemsForCampground(id),
    selectCampgroundCellService: makeSelectCellServiceForCampground(id),
    selectIsLoadingCampgroundMedia: makeSelectIsLoadingMediaItemsForResource(id),
    selectIsLoadingCampgroundReviews: makeSelectIsLoadingReviewsForResource(id),
    selectIsLoadingLocation: makeIsLoadingLocation('campgrounds', id),
  };
}

type CampgroundSelectors = ReturnType<typeof makeCampgroundSelectors>;
type StationSelectors = ReturnType<typeof makeStationSelectors>;

export type CampgroundDetailsStackValue = { locationType?: string } & {
  [Name in keyof CampgroundSelectors]?:
    | CampgroundSelectors[Name]
    | (Name extends keyof StationSelectors ? StationSelectors[Name] : never);
};

/** The selectors of one place, shared by its page and every screen behind it. Empty elsewhere. */
export const CampgroundDetailsStackContext = createContext<CampgroundDetailsStackValue>({});

/**
 * While another screen covers the whole stack, its selectors give the place as it was: a review with photos changes it a
 * dozen times, and each change would draw the whole page again below the form.
 */
function useHeldWhileCovered<Selectors extends CampgroundDetailsStackValue>(selectors: Selectors) {
  const screen = useContext(NavigationContext);
  const { getState } = useAppStore();
  /** What was known when the screen was covered; a new one where something has changed since. */
  const [cover, setCover] = useState<{ state?: RootState }>({});
  useEffect(() => {
    const onBlur = () => {
      if (selectors.selectCampground?.(getState())) cover.state = getState();
    };
    const onFocus = () => {
      const { state: before } = cover;
      cover.state = undefined;
      const hasChanged = (select: unknown) =>
        typeof select === 'function' && before && select(before) !== select(getState());
      if (Object.values(selectors).some(hasChanged)) setCover({});
    };
    const stops = [screen?.addListener('blur', onBlur), screen?.addListener('focus', onFocus)];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [screen, getState, selectors, cover]);
  return useMemo(
    () =>
      mapValues(selectors, (select) =>
        typeof select === 'function' ? (state: RootState) => select(cover.state ?? state) : select,
      ) as Selectors,
    [selectors, cover],
  );
}

interface Props {
  id: string;
  locationType?: string;
  children: ReactNode;
}

export function CampgroundDetailsStackProvider({ id, locationType = '', children }: Props) {
  const selectors = useMemo(() => {
    const station = stations[locationType];
    return { locationType, ...(station ? makeStationSelectors(id, station) : makeCampgroundSelectors(id)) };
  }, [id, locationType]);
  return (
    <CampgroundDetailsStackContext value={useHeldWhileCovered(selectors)}>
      {children}
    </CampgroundDetailsStackContext>
  );
}
