export { defaultCoordinator } from './constants';
export { getGeoIPLocation } from './getGeoIPLocation';
export { useGeolocation } from './useGeolocation';
