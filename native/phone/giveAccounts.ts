import { buildSettings } from '@/utils/buildSettings';
import { expoModules } from './answers';
import { provideModules } from './fakeModule';

const firebaseApp = { appConfig: { name: '[DEFAULT]' }, options: { appId: '1', projectId: 'quarvel' } };

/** Makes the build one whose outside services all have an account. Goes before the start. */
export function giveAccounts() {
  Object.assign(buildSettings, {
    ADJUST_TOKEN: 'adjust',
    AMPLITUDE_API_KEY: 'amplitude',
    FACEBOOK_APP_ID: '1',
    GAM_AD_UNIT_PREFIX: 'ads',
    GOOGLE_WEB_CLIENT_ID: 'google',
    ITERABLE_API_KEY: 'iterable',
    MAPBOX_TOKEN: 'pk.own',
    SENTRY_DSN: 'https://key@crash.example/1',
    STRIPE_PUBLISHABLE_KEY: 'pk_test',
  });
  Object.assign(expoModules.ExponentConstants, {
    manifest: JSON.stringify({ extra: { hasFirebase: true } }),
  });
  provideModules({
    Adjust: {},
    AmplitudeReactNative: {},
    AdjustEventEmitter: {},
    FBAccessToken: {},
    FBAppEventsLogger: {},
    FBLoginManager: {},
    FBSettings: {},
    // Of its own modules this SDK calls only methods that it finds listed.
    NativeRNFBTurboAnalytics: { logEvent: null },
    NativeRNFBTurboApp: {
      getConstants: () => ({ NATIVE_FIREBASE_APPS: [firebaseApp], FIREBASE_RAW_JSON: '{}' }),
    },
    NativeRNFBTurboConfig: { fetchAndActivate: null, setConfigSettings: null, setDefaults: null },
    NativeRNFBTurboMessaging: { getToken: null },
    RNAppModule: {},
    RNGoogleMobileAdsAppOpenModule: {},
    RNGoogleMobileAdsConsentModule: {},
    RNGoogleMobileAdsInterstitialModule: {},
    RNGoogleMobileAdsModule: {},
    RNGoogleMobileAdsNativeModule: {},
    RNGoogleMobileAdsRewardedInterstitialModule: {},
    RNGoogleMobileAdsRewardedModule: {},
    RNGoogleSignin: {},
    RNIterableAPI: {},
    RNSentry: {},
    StripeSdk: {},
  });
}
