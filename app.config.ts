import { readdirSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import rationales from './src/map/permissions/rationales.json';

const scheme = process.env.EXPO_PUBLIC_DEEP_LINK_SCHEME || 'quarvel';
const webHost = `${scheme}.com`;
const fonts = readdirSync('assets/fonts')
  .filter((file) => file.endsWith('.ttf'))
  .map((file) => `./assets/fonts/${file}`);

type Plugins = NonNullable<ExpoConfig['plugins']>;
const env = process.env;
const facebookAppId = env.EXPO_PUBLIC_FACEBOOK_APP_ID;

/** Plugins of services that can't be set up without an account of their own. */
const accountPlugins: Plugins = [
  ...(facebookAppId
    ? ([
        [
          'react-native-fbsdk-next',
          {
            appID: facebookAppId,
            clientToken: env.FACEBOOK_CLIENT_TOKEN,
            displayName: 'The Quarvel',
            scheme: `fb${facebookAppId}`,
            isAutoInitEnabled: false,
          },
        ],
      ] as Plugins)
    : []),
  ...(env.SENTRY_ORG && env.SENTRY_PROJECT
    ? ([['@sentry/react-native', { organization: env.SENTRY_ORG, project: env.SENTRY_PROJECT }]] as Plugins)
    : []),
  ...(env.GOOGLE_SERVICES_JSON && env.GOOGLE_SERVICES_PLIST
    ? ['@react-native-firebase/app', '@react-native-firebase/messaging']
    : []),
];

const config: ExpoConfig = {
  name: 'The Quarvel',
  slug: 'quarvel',
  version: '1.0.0',
  scheme,
  // Phones are locked to portrait when the app starts; tablets turn.
  orientation: 'default',
  userInterfaceStyle: 'light',
  icon: './assets/app/icon.png',
  ios: {
    bundleIdentifier: 'com.quarvel.app',
    supportsTablet: true,
    associatedDomains: [`applinks:${webHost}`],
    usesAppleSignIn: true,
    googleServicesFile: env.GOOGLE_SERVICES_PLIST,
    infoPlist: {
      NSLocationWhenInUseUsageDescription: rationales.location.message,
      NSCameraUsageDescription: rationales.camera.message,
      NSMicrophoneUsageDescription: rationales.microphone.message,
      NSPhotoLibraryUsageDescription: rationales.media.message,
      NSUserTrackingUsageDescription: 'Lets us see which ads bring campers to the app.',
    },
  },
  android: {
    package: 'com.quarvel.app',
    googleServicesFile: env.GOOGLE_SERVICES_JSON,
    adaptiveIcon: { foregroundImage: './assets/app/adaptive-foreground.png', backgroundColor: '#2d3542' },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: [{ scheme: 'https', host: webHost }],
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  plugins: [
    ['expo-font', { fonts }],
    ['expo-splash-screen', { image: './assets/app/splash.png', backgroundColor: '#ffffff', imageWidth: 200 }],
    [
      'react-native-google-mobile-ads',
      {
        // The service's sample apps: without an id its SDK ends the app at launch.
        androidAppId: env.ADMOB_ANDROID_APP_ID || 'ca-app-pub-3940256099942544~3347511713',
        iosAppId: env.ADMOB_IOS_APP_ID || 'ca-app-pub-3940256099942544~1458002511',
      },
    ],
    [
      '@react-native-google-signin/google-signin',
      { iosUrlScheme: env.GOOGLE_IOS_URL_SCHEME || 'com.googleusercontent.apps.not-set-up' },
    ],
    [
      '@stripe/stripe-react-native',
      { merchantIdentifier: 'merchant.com.quarvel.app', enableGooglePay: false },
    ],
    '@rnmapbox/maps',
    'expo-apple-authentication',
    'expo-tracking-transparency',
    [
      'expo-build-properties',
      {
        ios: {
          useFrameworks: 'static',
          forceStaticLinking: [
            'RNFBApp',
            'RNFBAnalytics',
            'RNFBMessaging',
            'RNFBRemoteConfig',
            'RNFBStorage',
          ],
        },
      },
    ],
    ...accountPlugins,
  ],
};

export default config;
