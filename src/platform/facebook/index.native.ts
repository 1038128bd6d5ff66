import { buildSettings } from '@/utils/buildSettings';
import * as standIn from './standIn';

export const { facebook } = buildSettings.FACEBOOK_APP_ID
  ? (require('./sdk') as typeof import('./sdk'))
  : standIn;

export type * from './types';
