import { buildSettings } from '@/utils/buildSettings';
import * as standIn from './standIn';

export const { PaymentProvider, cardPayment } = buildSettings.STRIPE_PUBLISHABLE_KEY
  ? (require('./sdk') as typeof import('./sdk'))
  : standIn;

export type * from './types';
