import { amplitude } from '@/platform/amplitude';
import { installFonts } from '@/platform/fonts';
import { googleSignIn } from '@/platform/googleSignIn';
import { mapbox } from '@/platform/mapbox';
import { buildSettings } from '@/utils/buildSettings';
import { wireUp } from './wiring';
// Loaded here and not at its first use: the restore of the saved state begins with it.
import '@/store/store';

wireUp();
// Written out, so that the bundler leaves the door and all it loads out of a production build.
if (process.env.EXPO_PUBLIC_ENV !== 'prod') require('./testDoor').openTestDoor();

/** When the app's own statements began to run, with the services and the store loaded. */
export const appStart = Date.now();

installFonts();
mapbox.setAccessToken(buildSettings.MAPBOX_TOKEN);
mapbox.setTelemetryEnabled(false);
googleSignIn.configure(buildSettings.GOOGLE_WEB_CLIENT_ID);
amplitude.initialize(buildSettings.AMPLITUDE_API_KEY, { flushIntervalMs: 10_000, tracksSessions: true });
