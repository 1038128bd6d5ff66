import { differenceInDays } from 'date-fns/differenceInDays';
import { KeyValue } from '@/services/KeyValue';
import type { MarketingPage } from '../types';

type Rules = Pick<MarketingPage, 'minDaysBetweenDisplay' | 'singleDisplayPerSession'>;

interface Times {
  now: number;
  lastStamp?: unknown;
  sessionStart?: unknown;
}

/** Whether a page may show again, as far as its last time goes. */
export function isDue(rules: Rules, { now, lastStamp, sessionStart }: Times): boolean {
  if (typeof lastStamp !== 'number') return true;
  const { minDaysBetweenDisplay, singleDisplayPerSession } = rules;
  if (minDaysBetweenDisplay && differenceInDays(now, lastStamp) < minDaysBetweenDisplay) return false;
  return !singleDisplayPerSession || typeof sessionStart !== 'number' || lastStamp <= sessionStart;
}

/** Stamps the page when it is due, whether or not it is shown in the end. */
export function passesFrequencyRules(page: MarketingPage): boolean {
  if (!page.minDaysBetweenDisplay && !page.singleDisplayPerSession) return true;
  const key = `${page.id}_last`;
  const now = Date.now();
  const times = {
    now,
    lastStamp: KeyValue.getItem(key),
    sessionStart: KeyValue.getItem('sessionTimeStamp'),
  };
  if (!isDue(page, times)) return false;
  KeyValue.setItem(key, now);
  return true;
}
