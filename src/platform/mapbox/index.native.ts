import { setAccessToken, setTelemetryEnabled } from '@rnmapbox/maps';
import { quiet } from '../quiet';
import type { MapboxSettings } from './types';

// Without any token the SDK ends the app on Android, also when it draws the styles of other hosts.
const STAND_IN_TOKEN = 'pk.not-set-up';

export const mapbox: MapboxSettings = {
  setAccessToken: quiet((token) => setAccessToken(token || STAND_IN_TOKEN)),
  setTelemetryEnabled: quiet(setTelemetryEnabled),
};
