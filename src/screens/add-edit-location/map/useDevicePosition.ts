import { useCallback } from 'react';
import { locationUnavailable } from '@/map/autocomplete/locationUnavailable';
import type { LngLat } from '@/map/geo/types';
import { useGeolocation } from '@/map/geolocation';
import { usePermissions } from '@/map/permissions';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useAppDispatch } from '@/store/react';

/** Asks where the device is. Without an answer the user has been told why. */
export function useDevicePosition() {
  const dispatch = useAppDispatch();
  const { requestPermission } = usePermissions();
  const { requestGeolocation } = useGeolocation();
  return useCallback(async (): Promise<LngLat | undefined> => {
    // A refusal would leave the request below without any answer.
    if (!(await requestPermission('location'))) return undefined;
    try {
      const { coords } = (await requestGeolocation()).position;
      return [coords.longitude, coords.latitude];
    } catch {
      dispatch(showPrompt(locationUnavailable));
      return undefined;
    }
  }, [dispatch, requestPermission, requestGeolocation]);
}
