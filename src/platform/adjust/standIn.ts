import { platformLog } from '../log';
import type { Adjust } from './types';

const record = (call: string, ...args: unknown[]) => platformLog.record('adjust', call, args);

/** There is no attribution: no adid ever comes, and links are taken as they are. */
export const adjust: Adjust = {
  start: () => record('start'),
  endFirstSessionDelay: () => record('endFirstSessionDelay'),
  getAdid: (onAnswer) => onAnswer(null),
  trackEvent: (token, callbackParams) => record('trackEvent', token, callbackParams),
  addGlobalCallbackParameter: (key, value) => record('addGlobalCallbackParameter', key, value),
  removeGlobalCallbackParameters: () => record('removeGlobalCallbackParameters'),
  updateSkanConversionValue: (fineValue, coarseValue, lockWindow) =>
    record('updateSkanConversionValue', fineValue, coarseValue, lockWindow),
  resolveDeepLink: (url, onAnswer) => onAnswer(url),
  setOnline: (isOnline) => record('setOnline', isOnline),
};
