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
  setDefaultEventParameters: async (params) => setDefaultEventParameters(getAnalytics(), params),
};
