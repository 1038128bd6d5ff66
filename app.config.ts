import { readdirSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';

const scheme = process.env.EXPO_PUBLIC_DEEP_LINK_SCHEME || 'quarvel';
const webHost = `${scheme}.com`;
const fonts = readdirSync('assets/fonts')
  .filter((file) => file.endsWith('.ttf'))
  .map((file) => `./assets/fonts/${file}`);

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
    infoPlist: {
      NSLocationWhenInUseUsageDescription: 'Shows the places to camp around you.',
      NSCameraUsageDescription: 'Takes photos and videos for your reviews.',
      NSMicrophoneUsageDescription: 'Records the sound of your videos.',
      NSPhotoLibraryUsageDescription: 'Adds your photos and videos to reviews.',
      NSUserTrackingUsageDescription: 'Lets us see which ads bring campers to the app.',
    },
  },
  android: {
    package: 'com.quarvel.app',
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
  ],
};

export default config;
