export { defaultCoordinator } from './constants';
export { getGeoIPLocation } from './getGeoIPLocation';
export type { PositionAnswer } from './useGeolocation';
export { useGeolocation } from './useGeolocation';
