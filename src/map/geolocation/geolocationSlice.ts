/*
 * Stores where the user is, from two sources kept apart: the fix of the device, with the state it
 * lies in, and the estimate made from the network address. The reducer writes what it is given
 * without checking it. Callers test first, as handlePosition and getGeoIPLocation do, since zeros
 * would overwrite a good position.
 */
import type { GeoPosition } from '@/platform/geolocation/types';
import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';
import { stateForCoordinates, type USState } from '@/utils/usStates';

/** The geo-IP answer as received. */
export interface GeoIPInfo {
  city?: string;
  region?: string;
  /**
   * Text or number, so getGeoIPLocation parses both coordinates before it stores a position.
   */
  lat?: string | number;
  long?: string | number;
}

export interface GeolocationState {
  position: GeoPosition;
  /** 0, 0 stands for no position. */
  geoIPPosition: { latitude: number; longitude: number };
  /** The US state of the last device fix. */
  state?: USState;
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
    // Set together with the position so that the two agree; outside every state's box it becomes
    // undefined.
    state.state = stateForCoordinates(position.coords);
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

/**
 * Without the slice, the same initial object is returned on every call, so subscribers see no
 * change.
 */
export const selectGeolocation = (state: { geolocation?: GeolocationState }) =>
  state.geolocation ?? initialGeolocationState;
