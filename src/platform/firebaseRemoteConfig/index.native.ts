import { hasFirebaseAccount } from '../accounts';
import * as standIn from './standIn';

export const { firebaseRemoteConfig } = hasFirebaseAccount
  ? (require('./sdk') as typeof import('./sdk'))
  : standIn;

export type * from './types';
