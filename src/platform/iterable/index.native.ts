import { buildSettings } from '@/utils/buildSettings';
import * as standIn from './standIn';

export const { iterable } = buildSettings.ITERABLE_API_KEY
  ? (require('./sdk') as typeof import('./sdk'))
  : standIn;

export type * from './types';
