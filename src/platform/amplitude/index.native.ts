import { buildSettings } from '@/utils/buildSettings';
import * as standIn from './standIn';

export const { amplitude } = buildSettings.AMPLITUDE_API_KEY
  ? (require('./sdk') as typeof import('./sdk'))
  : standIn;

export type * from './types';
