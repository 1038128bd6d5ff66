import { platformLog } from '../log';
import type { Sentry } from './types';

// Before it is set up, the SDK drops what it is told; so does the log.
let isStarted = false;
const record = (call: string, ...args: unknown[]) => {
  if (isStarted) platformLog.record('sentry', call, args);
};

export const sentry: Sentry = {
  initialize({ environment }) {
    isStarted = true;
    record('initialize', { environment });
  },
  addBreadcrumb: (breadcrumb) => record('addBreadcrumb', breadcrumb),
  captureError: (error, scope) => record('captureError', error, scope),
  captureMessage: (message, level) => record('captureMessage', message, level),
  setUser: (user) => record('setUser', user),
  setContext: (name, fields) => record('setContext', name, fields),
  setTag: (key, value) => record('setTag', key, value),
};
