import { get } from '@/api/requests';
import { ActionTypes } from '@/store/ActionTypes';
import type { Command } from '@/store/store';
import { buildSettings } from '@/utils/buildSettings';

interface GeoIPInfo {
  city?: string;
  region?: string;
  lat: number | string;
  long: number | string;
}

/** Asks where the device's address is. Every failure is ignored: the position is a convenience. */
export function getGeoIPLocation(): Command<Promise<void>> {
  return async (dispatch) => {
    try {
      const answer = await dispatch(get(`${buildSettings.API_HOST}/edge/geoip`));
      const info = answer?.data as GeoIPInfo | undefined;
      if (!info) return;
      dispatch({ type: ActionTypes.UPDATE_GEO_IP_LOCATION_INFO, payload: info });
      dispatch({
        type: ActionTypes.UPDATE_GEO_IP_LOCATION_STATUS,
        payload: { longitude: Number(info.long), latitude: Number(info.lat) },
      });
    } catch {
      // No position, then.
    }
  };
}
