import { platformLog } from '../log';
import type { FirebaseMessaging } from './types';

export const firebaseMessaging: FirebaseMessaging = {
  async getToken() {
    platformLog.record('firebaseMessaging', 'getToken');
    return '';
  },
};
