import { platformLog } from '../log';
import type { MapboxSettings } from './types';

export const mapbox: MapboxSettings = {
  setAccessToken: () => platformLog.record('mapbox', 'setAccessToken'),
  setTelemetryEnabled: (enabled) => platformLog.record('mapbox', 'setTelemetryEnabled', [enabled]),
};
