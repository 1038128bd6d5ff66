import { platformLog } from '../log';
import { askProvider, hasSignInStandIn } from '../signInStandIn';
import type { Facebook } from './types';

const record = (call: string, ...args: unknown[]) => platformLog.record('facebook', call, args);

let accessToken: string | null = null;

export const facebook: Facebook = {
  isAvailable: hasSignInStandIn,
  initialize: () => record('initialize'),
  logEvent: (name) => record('logEvent', name),
  logPurchase: (amount, currency) => record('logPurchase', amount, currency),
  async logIn(permissions) {
    record('logIn', permissions);
    const { outcome, email } = await askProvider('Facebook');
    const isCancelled = outcome === 'cancelled';
    accessToken = isCancelled ? null : email;
    return { isCancelled };
  },
  logOut() {
    record('logOut');
    accessToken = null;
  },
  getAccessToken: async () => accessToken,
};
