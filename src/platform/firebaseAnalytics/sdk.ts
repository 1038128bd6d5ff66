import {
  getAnalytics,
  logAppOpen,
  logEvent,
  logLogin,
  logSignUp,
  setAnalyticsCollectionEnabled,
  setDefaultEventParameters,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';
import isNil from 'lodash/isNil';
import omitBy from 'lodash/omitBy';
import type { FirebaseAnalytics } from './types';

// Async throughout: without a Firebase configuration getAnalytics itself throws.
export const firebaseAnalytics: FirebaseAnalytics = {
  setAnalyticsCollectionEnabled: async (enabled) => setAnalyticsCollectionEnabled(getAnalytics(), enabled),
  logEvent: async (name, params) => logEvent(getAnalytics(), name, params),
  logSignUp: async (method) => logSignUp(getAnalytics(), { method }),
  logLogin: async (method) => logLogin(getAnalytics(), { method }),
  logAppOpen: async () => logAppOpen(getAnalytics()),
  setUserId: async (userId) => setUserId(getAnalytics(), userId),
  setUserProperties: async (properties) => setUserProperties(getAnalytics(), properties),
  async setDefaultEventParameters(params) {
    // A null among them clears nothing on iOS. Null in place of all does, which the types leave out.
    const cleared = setDefaultEventParameters(getAnalytics(), null as never);
    // At once, so that no other call gets in between.
    await Promise.all([cleared, setDefaultEventParameters(getAnalytics(), omitBy(params, isNil))]);
  },
};
