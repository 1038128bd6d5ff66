import { buildSettings } from '@/utils/buildSettings';
import * as standIn from './standIn';

export const { adjust } = buildSettings.ADJUST_TOKEN ? (require('./sdk') as typeof import('./sdk')) : standIn;

export type * from './types';
