import { amplitude } from '@/platform/amplitude';
import { googleSignIn } from '@/platform/googleSignIn';
import { mapbox } from '@/platform/mapbox';
import { buildSettings } from '@/utils/buildSettings';
import { openTestDoor } from './testDoor';
import { wireUp } from './wiring';

wireUp();
openTestDoor();

/** When the app's own statements began to run, with the services and the store loaded. */
export const appStart = Date.now();

mapbox.setAccessToken(buildSettings.MAPBOX_TOKEN);
mapbox.setTelemetryEnabled(false);
googleSignIn.configure(buildSettings.GOOGLE_WEB_CLIENT_ID);
amplitude.initialize(buildSettings.AMPLITUDE_API_KEY, { flushIntervalMs: 10_000, tracksSessions: true });
