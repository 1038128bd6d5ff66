import { useFocusEffect } from '@react-navigation/native';
import { createContext, type PropsWithChildren, useCallback, useContext, useMemo } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/react';
import type { RootState } from '@/store/types';
import { selectDisplayedMapKey } from '@/store/ui/uiSelectors';
import { updateUI } from '@/store/ui/uiSlice';
import { makeSelectAppliedSearch } from '../search/searchConfigSelectors';
import type { AppliedSearch } from '../search/searchConfigSlice';
import { makeSelectMapState } from '../view/mapSelectors';
import type { MapState } from '../view/mapSlice';

interface SearchMap {
  mapKey?: string;
  selectAppliedSearch?(state: RootState): AppliedSearch | undefined;
  selectMapState?(state: RootState): MapState;
}

export const SearchMapContext = createContext<SearchMap>({});

/** Binds the maps and searches below it to one map key, which is the displayed one while its screen is in front. */
export function SearchMapProvider({ mapKey, children }: PropsWithChildren<{ mapKey: string }>) {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(updateUI({ displayedMapKey: mapKey }));
    }, [dispatch, mapKey]),
  );
  const searchMap = useMemo(
    () => ({
      mapKey,
      selectAppliedSearch: makeSelectAppliedSearch(mapKey),
      selectMapState: makeSelectMapState(mapKey),
    }),
    [mapKey],
  );
  return <SearchMapContext.Provider value={searchMap}>{children}</SearchMapContext.Provider>;
}

const noSearch: AppliedSearch = Object.freeze({});
const noMapState: MapState = Object.freeze({});
const selectSearchTabSearch = makeSelectAppliedSearch('search_tab');

/** The search of the map around; outside of any, that of the Search tab. */
export const useAppliedSearch = (): AppliedSearch =>
  useAppSelector(useContext(SearchMapContext).selectAppliedSearch ?? selectSearchTabSearch) ?? noSearch;

/** The last camera of the map around. */
export function useMapState(): MapState {
  const { selectMapState } = useContext(SearchMapContext);
  return useAppSelector((state) => selectMapState?.(state) ?? noMapState);
}

/** The key of the map around; nothing outside of any. */
export const useDisplayedMapKey = () => useContext(SearchMapContext).mapKey;

/** The last camera of the map in front. */
export const useMap = (): MapState =>
  useAppSelector((state) => makeSelectMapState(selectDisplayedMapKey(state))(state));
