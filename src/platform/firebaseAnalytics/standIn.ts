import { platformLog } from '../log';
import type { FirebaseAnalytics } from './types';

const record = async (call: string, ...args: unknown[]) =>
  platformLog.record('firebaseAnalytics', call, args);

export const firebaseAnalytics: FirebaseAnalytics = {
  setAnalyticsCollectionEnabled: (enabled) => record('setAnalyticsCollectionEnabled', enabled),
  logEvent: (name, params) => record('logEvent', name, params),
  logSignUp: (method) => record('logSignUp', method),
  logLogin: (method) => record('logLogin', method),
  logAppOpen: () => record('logAppOpen'),
  setUserId: (userId) => record('setUserId', userId),
  setUserProperties: (properties) => record('setUserProperties', properties),
  setDefaultEventParameters: (params) => record('setDefaultEventParameters', params),
};
