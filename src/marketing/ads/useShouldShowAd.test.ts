/*
 * Runs getAdOrdinal over counts 0 to 8 for several remote configurations and compares which counts
 * get an ad, and with what ordinal.
 */
import { type AdConfig, toAdConfig } from './useAdConfig';
import { getAdOrdinal } from './useShouldShowAd';

// With frequency 5 and offset 3, count 2 fits the modulo but lies below the offset, so 7 comes
// first.
test.each<[Partial<AdConfig>, Record<number, number>]>([
  [{ enabled: true }, { 0: 1, 1: 2, 2: 3, 3: 4, 4: 5, 5: 6, 6: 7, 7: 8, 8: 9 }],
  [
    { enabled: true, frequency: 3, maxAds: 2 },
    { 0: 1, 3: 2 },
  ],
  [
    { enabled: true, frequency: 5, modulatorOffset: 2 },
    { 3: 1, 8: 2 },
  ],
  [{ enabled: true, frequency: 5, modulatorOffset: 3 }, { 7: 1 }],
  [{ frequency: 4 }, {}],
])('ads of %j', (remote, expected) => {
  const config = toAdConfig(remote);
  const shown = Array.from({ length: 9 }, (_, count) => [count, getAdOrdinal(config, count)]);
  expect(Object.fromEntries(shown.filter(([, ordinal]) => ordinal))).toEqual(expected);
  expect(getAdOrdinal(config, undefined)).toBe(false);
});
