export interface GeoPosition {
  coords: {
    latitude: number;
    longitude: number;
    /** Meters. */
    accuracy: number | null;
    altitude: number | null;
    altitudeAccuracy: number | null;
    heading: number | null;
    speed: number | null;
  };
  timestamp: number;
}

export interface WatchOptions {
  distanceFilterMeters: number;
  enableHighAccuracy: boolean;
  intervalMs: number;
}

export interface FixOptions {
  enableHighAccuracy: boolean;
  timeoutMs: number;
  maximumAgeMs: number;
}

export interface Geolocation {
  /** Errors of a running watch are dropped. Returns the id for clearWatch. */
  watchPosition(onFix: (position: GeoPosition) => void, options: WatchOptions): number;
  clearWatch(watchId: number): void;
  /** Fails with the platform's message. */
  getCurrentPosition(options: FixOptions): Promise<GeoPosition>;
}
