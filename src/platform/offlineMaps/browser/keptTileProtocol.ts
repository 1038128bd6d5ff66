import type { AddProtocolAction, RequestTransformFunction } from 'maplibre-gl';
import { areMapsKept, findKept } from './keptMaps';

export const KEPT = 'kept';

/** Sends the engine's questions past what is kept: always without a connection, else only for downloaded areas. */
export const askKeptMaps: RequestTransformFunction = (url) =>
  (areMapsKept() || !navigator.onLine) && /^https?:/.test(url) ? { url: `${KEPT}://${url}` } : { url };

/** Answers from the kept maps, and from the network what they don't hold. */
export const loadKept: AddProtocolAction = async ({ url: address, type }, { signal }) => {
  const url = address.slice(`${KEPT}://`.length);
  const answer = (await findKept(url)) ?? (await fetch(url, { signal }));
  // The engine takes a missing tile for an empty one by its status.
  if (!answer.ok) throw Object.assign(new Error(answer.statusText), { status: answer.status, url });
  return {
    data: type === 'json' ? await answer.json() : await answer.arrayBuffer(),
    cacheControl: answer.headers.get('cache-control') ?? undefined,
    expires: answer.headers.get('expires') ?? undefined,
  };
};
