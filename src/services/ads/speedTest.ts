import { photoHost } from '@/utils/photoHost';
import { isWeb } from '@/utils/platform';
import { type Resolver, resolver } from '@/utils/resolver';
import { AnalyticsService } from '../analytics/AnalyticsService';

const NETWORK_TEST_FILE = `${photoHost}/mobile/network-test-image.png`;
const NETWORK_TEST_FILE_SIZE_BYTES = 283_901;
const BITS_PER_MEGABIT = 1_048_576;
const TIMEOUT_MS = 30_000;

// A browser would ask the host first whether it may send the header, and that would be measured too.
const uncached: RequestInit = isWeb ? { cache: 'no-store' } : { headers: { 'Cache-Control': 'no-store' } };

async function download(signal: AbortSignal) {
  const response = await fetch(NETWORK_TEST_FILE, { ...uncached, signal });
  const { byteLength } = await response.arrayBuffer();
  // The log-in page of a campground's Wi-Fi would count as a very fast connection.
  if (response.status !== 200 || byteLength !== NETWORK_TEST_FILE_SIZE_BYTES)
    throw new Error(`The test file was answered with ${response.status} and ${byteLength} bytes`);
}

/** Measures the download speed in megabits per second. Never fails: 0 stands for no usable connection. */
export function speedTest(): Resolver<number> {
  const speed = resolver<number>();
  const transfer = new AbortController();
  const timer = setTimeout(() => {
    speed.resolve(0);
    transfer.abort();
  }, TIMEOUT_MS);

  const startedAt = performance.now();
  download(transfer.signal)
    .then(() => {
      const seconds = Math.max(performance.now() - startedAt, 1) / 1000;
      speed.resolve((NETWORK_TEST_FILE_SIZE_BYTES * 8) / (BITS_PER_MEGABIT * seconds));
    })
    .catch((error) => {
      AnalyticsService.exception('network_test_failed', error, { error });
      speed.resolve(0);
    })
    .finally(() => clearTimeout(timer));
  return speed;
}
