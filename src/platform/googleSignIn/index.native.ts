import { buildSettings } from '@/utils/buildSettings';
import * as standIn from './standIn';

export const { googleSignIn } = buildSettings.GOOGLE_WEB_CLIENT_ID
  ? (require('./sdk') as typeof import('./sdk'))
  : standIn;

export type * from './types';
