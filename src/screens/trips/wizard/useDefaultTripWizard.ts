import { useCallback } from 'react';
import { selectSavedVehicle } from '@/store/orvo/orvoSelectors';
import { useAppDispatch, useAppStore } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { setDefaultTripWizard, updateTripWizard } from '../state/tripUISlice';

/** Begins a new trip, with the vehicle that the user wanted remembered. */
export function useDefaultTripWizard() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  return useCallback(() => {
    dispatch(updateUI({ displayedTripId: null }));
    dispatch(setDefaultTripWizard());
    const vehicle = selectSavedVehicle(store.getState());
    if (vehicle) dispatch(updateTripWizard({ vehicle }));
  }, [dispatch, store]);
}
