import type { PackListener, PackOptions } from '../types';
import { getCacheName } from './keptMaps';
import { load } from './load';

const PARALLEL = 6;
const REPORT_MS = 300;

export interface Pack extends PackOptions {
  addresses: string[];
}

async function keep(cache: Cache, url: string, signal: AbortSignal): Promise<number> {
  const answer = await load(url, signal);
  const content = answer.ok ? await answer.arrayBuffer() : new ArrayBuffer(0);
  const headers = {
    'content-type': answer.headers.get('content-type') ?? '',
    'content-length': String(content.byteLength),
  };
  if (signal.aborted) throw signal.reason;
  await cache.put(url, new Response(content, { headers }));
  return content.byteLength;
}

async function measure(cache: Cache) {
  const answers = await cache.matchAll();
  return answers.reduce((sum, { headers }) => sum + Number(headers.get('content-length') ?? 0), 0);
}

/** Fetches what a pack still lacks. Ends without a word when it is aborted, or nobody listens any more. */
export async function downloadPack(
  pack: Pack,
  control: AbortController,
  getListener: () => PackListener | undefined,
) {
  const { name, bounds, addresses } = pack;
  const description = { name, bounds };
  let reportedAt = 0;
  try {
    const cache = await caches.open(getCacheName(name));
    const kept = new Set((await cache.keys()).map(({ url }) => url));
    const missing = addresses.filter((url) => !kept.has(new URL(url).href));
    let count = addresses.length - missing.length;
    let completedResourceSize = await measure(cache);

    const report = () => {
      if (control.signal.aborted) return;
      const now = Date.now();
      if (count < addresses.length && now - reportedAt < REPORT_MS) return;
      reportedAt = now;
      const percentage = (count / addresses.length) * 100;
      getListener()?.onProgress(description, { name, percentage, completedResourceSize });
      if (!getListener()) control.abort();
    };

    const rest = missing.values();
    const work = async () => {
      for (const url of rest) {
        const size = await keep(cache, url, control.signal);
        completedResourceSize += size;
        count++;
        report();
      }
    };
    if (!missing.length) report();
    await Promise.all(Array.from({ length: PARALLEL }, work));
  } catch (error) {
    if (control.signal.aborted) return;
    control.abort();
    const message = error instanceof Error ? error.message : String(error);
    getListener()?.onError(description, { name, message });
  }
}
