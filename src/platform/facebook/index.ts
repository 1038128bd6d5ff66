import { platformLog } from '../log';
import type { Facebook } from './types';

const record = (call: string, ...args: unknown[]) => platformLog.record('facebook', call, args);

export const facebook: Facebook = {
  initialize: () => record('initialize'),
  logEvent: (name) => record('logEvent', name),
  logPurchase: (amount, currency) => record('logPurchase', amount, currency),
  async logIn(permissions) {
    record('logIn', permissions);
    throw new Error('Facebook login is not available in the browser');
  },
  logOut: () => record('logOut'),
  getAccessToken: async () => null,
};

export type { Facebook } from './types';
