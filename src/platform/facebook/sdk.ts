import { AccessToken, AppEventsLogger, LoginManager, Settings } from 'react-native-fbsdk-next';
import { quiet } from '../quiet';
import type { Facebook } from './types';

export const facebook: Facebook = {
  isAvailable: true,
  initialize: quiet((appId) => {
    Settings.setAppID(appId);
    Settings.initializeSDK();
  }),
  logEvent: (name) => AppEventsLogger.logEvent(name),
  logPurchase: (amount, currency) => AppEventsLogger.logPurchase(amount, currency),
  async logIn(permissions) {
    return { isCancelled: (await LoginManager.logInWithPermissions(permissions)).isCancelled };
  },
  logOut: quiet(LoginManager.logOut),
  getAccessToken: async () => (await AccessToken.getCurrentAccessToken())?.accessToken ?? null,
};
