import { buildSettings } from '@/utils/buildSettings';
import * as standIn from './standIn';

export const { googleAds, BannerAdView } = buildSettings.GAM_AD_UNIT_PREFIX
  ? (require('./sdk') as typeof import('./sdk'))
  : standIn;

export type * from './types';
