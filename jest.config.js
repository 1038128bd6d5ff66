require('@expo/env').load(__dirname, { silent: true });

module.exports = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src', '<rootDir>/backend', '<rootDir>/scripts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  setupFiles: ['<rootDir>/jest.setup.js'],
  setupFilesAfterEnv: ['<rootDir>/jest.setupAfterEnv.js'],
  // What waits for something ends by itself: this only stops what hangs, also on a busy machine.
  testTimeout: 120_000,
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|react-navigation|@react-navigation|@sentry/react-native|native-base|@gorhom|@shopify|@stripe|lottie-react-native|@amplitude|uuid|cookie))',
    '/node_modules/react-native-reanimated/plugin/',
  ],
};
