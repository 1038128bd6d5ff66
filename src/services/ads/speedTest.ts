import { photoHost } from '@/utils/photoHost';
import { isWeb } from '@/utils/platform';
import { type Resolver, resolver } from '@/utils/resolver';
import { AnalyticsService } from '../analytics/AnalyticsService';

const NETWORK_TEST_FILE = `${photoHost}/mobile/network-test-image.png`;
const NETWORK_TEST_FILE_SIZE_BITS = 2_271_208;
const BITS_PER_MEGABIT = 1_048_576;
const TIMEOUT_MS = 30_000;

// A browser would ask the host first whether it may send the header, and that would be measured too.
const uncached: RequestInit = isWeb ? { cache: 'no-store' } : { headers: { 'Cache-Control': 'no-store' } };

async function download(signal: AbortSignal) {
  const response = await fetch(NETWORK_TEST_FILE, { ...uncached, signal });
  if (!response.ok) throw new Error(`The test file was answered with ${response.status}`);
  await response.arrayBuffer();
}

/** Measures the download speed in megabits per second. Never fails: 0 stands for no usable connection. */
export function speedTest(): Resolver<number> {
  const speed = resolver<number>();
  const transfer = new AbortController();
  const timer = setTimeout(() => {
    speed.resolve(0);
    transfer.abort();
  }, TIMEOUT_MS);

  const startedAt = Date.now();
  download(transfer.signal)
    .then(() => {
      const seconds = Math.max(Date.now() - startedAt, 1) / 1000;
      speed.resolve(NETWORK_TEST_FILE_SIZE_BITS / (BITS_PER_MEGABIT * seconds));
    })
    .catch((error) => {
      AnalyticsService.exception('network_test_failed', error, { error });
      speed.resolve(0);
    })
    .finally(() => clearTimeout(timer));
  return speed;
}
