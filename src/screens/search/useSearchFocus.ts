import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { getReconnectWork } from '@/store/hooks';
import { useAppDispatch } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { useFieldReportCheck } from '../field-report/useFieldReportCheck';

/** What each return to the Search screen sets off. */
export function useSearchFocus() {
  const dispatch = useAppDispatch();
  const { checkAtCampground } = useFieldReportCheck();

  useFocusEffect(
    useCallback(() => {
      const refreshDb = getReconnectWork()?.refreshDb;
      if (refreshDb) dispatch(refreshDb(true));
      dispatch(updateUI({ displayedMapKey: 'search_tab' }));
    }, [dispatch]),
  );
  useFocusEffect(useCallback(() => void checkAtCampground(), [checkAtCampground]));
}
