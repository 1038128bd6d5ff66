import { platformLog } from '../log';
import type { Iterable } from './types';

const record = (call: string, ...args: unknown[]) => platformLog.record('iterable', call, args);

let email: string | null = null;

export const iterable: Iterable = {
  async initialize(_apiKey, { pushIntegrationName }) {
    record('initialize', { pushIntegrationName });
    return true;
  },
  getEmail: async () => email,
  setEmail(value) {
    email = value;
    record('setEmail', value);
  },
  trackEvent: (name, dataFields) => record('trackEvent', name, dataFields),
  updateUser: (dataFields) => record('updateUser', dataFields),
  trackPushOpen: (push, dataFields) => record('trackPushOpen', push, dataFields),
  getAttributionInfo: async () => undefined,
};
