import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { selectGeolocation } from '@/map/geolocation/geolocationSlice';
import { getReconnectWork } from '@/store/hooks';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { useFieldReportCheck } from '../field-report/useFieldReportCheck';

/** What each return to the Search screen sets off. */
export function useSearchFocus() {
  const dispatch = useAppDispatch();
  const { position } = useAppSelector(selectGeolocation);
  const isOffline = useAppSelector(selectIsOffline);
  const { checkAtCampground } = useFieldReportCheck();

  useFocusEffect(
    useCallback(() => {
      const refreshDb = getReconnectWork()?.refreshDb;
      if (refreshDb) dispatch(refreshDb(true));
      dispatch(updateUI({ displayedMapKey: 'search_tab' }));
    }, [dispatch]),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: a first fix or a connection makes another try worth it
  useFocusEffect(useCallback(() => checkAtCampground(), [checkAtCampground, position, isOffline]));
}
