import { getMessaging, getToken } from '@react-native-firebase/messaging';
import type { FirebaseMessaging } from './types';

export const firebaseMessaging: FirebaseMessaging = {
  getToken: async () => getToken(getMessaging()),
};
