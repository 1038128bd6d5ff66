import { setAccessToken, setTelemetryEnabled } from '@rnmapbox/maps';
import { quiet } from '../quiet';
import type { MapboxSettings } from './types';

export const mapbox: MapboxSettings = {
  // An empty token is refused by the SDK.
  setAccessToken: quiet((token) => token && setAccessToken(token)),
  setTelemetryEnabled: quiet(setTelemetryEnabled),
};

export type { MapboxSettings } from './types';
