import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';

export interface GeoPosition {
  coords: {
    latitude: number;
    longitude: number;
    accuracy: number;
    altitude: number | null;
    heading: number | null;
    speed: number | null;
    altitudeAccuracy: number | null;
  };
  timestamp: number;
}

/** The geo-IP answer as received. */
export interface GeoIPInfo {
  city?: string;
  region?: string;
  lat?: string | number;
  long?: string | number;
}

export interface GeolocationState {
  position: GeoPosition;
  /** 0, 0 stands for no position. */
  geoIPPosition: { latitude: number; longitude: number };
  /** The US state of the last device fix. */
  state?: { id: string; name: string; abbr: string };
  geoIPInfo?: GeoIPInfo;
}

/** Stands for no fix. */
export const defaultGeoPosition: GeoPosition = {
  coords: {
    latitude: 0,
    longitude: 0,
    accuracy: 0,
    altitude: null,
    heading: null,
    speed: null,
    altitudeAccuracy: null,
  },
  timestamp: Date.now(),
};

const initialGeolocationState: GeolocationState = {
  position: defaultGeoPosition,
  geoIPPosition: { latitude: 0, longitude: 0 },
};

export const geolocationReducer = createSliceReducer(initialGeolocationState, {
  [ActionTypes.UPDATE_GEOLOCATION_STATUS]: (state, position: GeoPosition) => {
    state.position = position;
  },
  [ActionTypes.UPDATE_GEO_IP_LOCATION_STATUS]: (state, position: GeolocationState['geoIPPosition']) => {
    state.geoIPPosition = position;
  },
  [ActionTypes.UPDATE_GEO_IP_LOCATION_INFO]: (state, info: GeoIPInfo) => {
    state.geoIPInfo = info;
  },
});

export const updateGeolocationStatus = (position: GeoPosition) => ({
  type: ActionTypes.UPDATE_GEOLOCATION_STATUS,
  payload: position,
});
export const updateGeoIPlocationStatus = (position: GeolocationState['geoIPPosition']) => ({
  type: ActionTypes.UPDATE_GEO_IP_LOCATION_STATUS,
  payload: position,
});
export const updateGeoIPlocationInfo = (info: GeoIPInfo) => ({
  type: ActionTypes.UPDATE_GEO_IP_LOCATION_INFO,
  payload: info,
});

export const selectGeolocation = (state: { geolocation?: GeolocationState }) =>
  state.geolocation ?? initialGeolocationState;
