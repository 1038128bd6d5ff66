import { get } from '@/api/requests';
import type { AppThunk } from '@/store/types';
import { buildSettings } from '@/utils/buildSettings';
import { isDictionary } from '@/utils/guards';
import { type GeoIPInfo, updateGeoIPlocationInfo, updateGeoIPlocationStatus } from './geolocationSlice';

export const GEO_IP_URL = `${buildSettings.API_HOST}/edge/geoip`;
/** A new user's first search waits for it. */
const LIMIT_MS = 10_000;

/** Asks where the device's address is. Every failure is ignored: the position is a convenience. */
export const getGeoIPLocation = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const answer = await dispatch(get<GeoIPInfo>(GEO_IP_URL, {}, {}, LIMIT_MS));
    const info = answer?.data;
    // The log-in page of a public Wi-Fi answers with a text.
    if (!isDictionary(info)) return;
    dispatch(updateGeoIPlocationInfo(info));
    const position = {
      longitude: Number.parseFloat(String(info.long)),
      latitude: Number.parseFloat(String(info.lat)),
    };
    if (Object.values(position).every(Number.isFinite)) dispatch(updateGeoIPlocationStatus(position));
  } catch {
    // No position, then.
  }
};
