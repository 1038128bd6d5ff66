import Constants from 'expo-constants';

/** What app.config.ts tells of the accounts that have no build setting of their own. */
interface Accounts {
  hasFirebase?: boolean;
  googleIosClientId?: string;
}

const accounts: Accounts = Constants.expoConfig?.extra ?? {};

export const hasFirebaseAccount = accounts.hasFirebase === true;
export const googleIosClientId = accounts.googleIosClientId;
