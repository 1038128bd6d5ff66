import { AccessToken, AppEventsLogger, LoginManager, Settings } from 'react-native-fbsdk-next';
import { quiet } from '../quiet';
import type { Facebook } from './types';

// The SDK ends the app on Android when it is used without an app id.
let isStarted = false;

export const facebook: Facebook = {
  initialize: quiet((appId) => {
    if (!appId) return;
    Settings.setAppID(appId);
    Settings.initializeSDK();
    isStarted = true;
  }),
  logEvent(name) {
    if (isStarted) AppEventsLogger.logEvent(name);
  },
  logPurchase(amount, currency) {
    if (isStarted) AppEventsLogger.logPurchase(amount, currency);
  },
  async logIn(permissions) {
    if (!isStarted) throw new Error('Facebook login is not set up');
    return { isCancelled: (await LoginManager.logInWithPermissions(permissions)).isCancelled };
  },
  logOut: quiet(() => isStarted && LoginManager.logOut()),
  getAccessToken: async () =>
    isStarted ? ((await AccessToken.getCurrentAccessToken())?.accessToken ?? null) : null,
};

export type { Facebook } from './types';
