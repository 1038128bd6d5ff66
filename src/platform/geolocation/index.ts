import type { Geolocation, GeoPosition } from './types';

const EARTH_RADIUS_METERS = 6_371_000;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

function distanceMeters(a: GeoPosition, b: GeoPosition): number {
  const latitude = toRadians(b.coords.latitude - a.coords.latitude);
  const longitude = toRadians(b.coords.longitude - a.coords.longitude);
  const chord =
    Math.sin(latitude / 2) ** 2 +
    Math.cos(toRadians(a.coords.latitude)) *
      Math.cos(toRadians(b.coords.latitude)) *
      Math.sin(longitude / 2) ** 2;
  return 2 * EARTH_RADIUS_METERS * Math.asin(Math.min(1, Math.sqrt(chord)));
}

// The browser's own record has no enumerable members, so it would arrive in the store as {}.
const toPosition = ({ coords, timestamp }: GeolocationPosition): GeoPosition => ({
  coords: {
    latitude: coords.latitude,
    longitude: coords.longitude,
    accuracy: coords.accuracy,
    altitude: coords.altitude,
    altitudeAccuracy: coords.altitudeAccuracy,
    heading: coords.heading,
    speed: coords.speed,
  },
  timestamp: timestamp,
});

const unavailable = () => new Error('Location services are not available');

export const geolocation: Geolocation = {
  watchPosition(onFix, { distanceFilterMeters, enableHighAccuracy, intervalMs }) {
    let last: GeoPosition | undefined;
    // Browsers know no distance filter.
    const handle = (native: GeolocationPosition) => {
      const position = toPosition(native);
      if (last && distanceMeters(last, position) < distanceFilterMeters) return;
      last = position;
      onFix(position);
    };
    const ignore = () => undefined;
    return (
      navigator.geolocation?.watchPosition(handle, ignore, { enableHighAccuracy, maximumAge: intervalMs }) ??
      0
    );
  },
  clearWatch: (watchId) => navigator.geolocation?.clearWatch(watchId),
  getCurrentPosition({ enableHighAccuracy, timeoutMs, maximumAgeMs }) {
    return new Promise((resolve, reject) => {
      if (!navigator.geolocation) return reject(unavailable());
      navigator.geolocation.getCurrentPosition(
        (position) => resolve(toPosition(position)),
        (error) => reject(new Error(error.message || unavailable().message)),
        { enableHighAccuracy, timeout: timeoutMs, maximumAge: maximumAgeMs },
      );
    });
  },
};

export type { GeoPosition } from './types';
