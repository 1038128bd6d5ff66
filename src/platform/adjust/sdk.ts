import { AdjustConfig, AdjustDeeplink, AdjustEvent, Adjust as sdk } from 'react-native-adjust';
import { quiet } from '../quiet';
import type { Adjust } from './types';

export const adjust: Adjust = {
  start(appToken, callbacks) {
    const config = new AdjustConfig(appToken, AdjustConfig.EnvironmentProduction);
    config.enableCostDataInAttribution();
    config.enableLinkMe();
    config.enableFirstSessionDelay();
    config.setSessionTrackingSucceededCallback((session) => callbacks.onSessionSucceeded({ ...session }));
    config.setSessionTrackingFailedCallback((failure) => callbacks.onSessionFailed({ ...failure }));
    config.setEventTrackingFailedCallback((failure) => callbacks.onEventFailed({ ...failure }));
    config.setAttributionCallback((attribution) => callbacks.onAttributionChanged({ ...attribution }));
    config.setDeferredDeeplinkCallback(({ deeplink }) => callbacks.onDeferredDeepLink(deeplink));
    config.setSkanUpdatedCallback((update) => callbacks.onSkanUpdated({ ...update }));
    sdk.initSdk(config);
  },
  endFirstSessionDelay: () => sdk.endFirstSessionDelay(),
  getAdid: (onAnswer) => sdk.getAdid(onAnswer),
  trackEvent(token, callbackParams = {}) {
    const event = new AdjustEvent(token);
    for (const [key, value] of Object.entries(callbackParams)) event.addCallbackParameter(key, value);
    sdk.trackEvent(event);
  },
  addGlobalCallbackParameter: (key, value) => sdk.addGlobalCallbackParameter(key, value),
  removeGlobalCallbackParameters: () => sdk.removeGlobalCallbackParameters(),
  updateSkanConversionValue: (fineValue, coarseValue, lockWindow, onAnswer) =>
    sdk.updateSkanConversionValue(fineValue, coarseValue, lockWindow, onAnswer),
  resolveDeepLink: (url, onAnswer) => sdk.processAndResolveDeeplink(new AdjustDeeplink(url), onAnswer),
  setOnline: quiet((isOnline) => (isOnline ? sdk.switchBackToOnlineMode() : sdk.switchToOfflineMode())),
};
