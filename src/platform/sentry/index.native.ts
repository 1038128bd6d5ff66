import { buildSettings } from '@/utils/buildSettings';
import * as standIn from './standIn';

export const { sentry } = buildSettings.SENTRY_DSN ? (require('./sdk') as typeof import('./sdk')) : standIn;

export type * from './types';
