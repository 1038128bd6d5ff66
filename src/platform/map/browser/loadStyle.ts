import type { StyleSpecification } from 'maplibre-gl';
import { findKept } from '../../offlineMaps/browser/keptMaps';
import { listStyleParts } from '../../offlineMaps/browser/mapAddresses';

const RETRY_MS = 5000;
/** A server that takes the question may still never answer. */
const LIMIT_MS = 30_000;

interface Callbacks {
  onLoaded(style: StyleSpecification): void;
  /** Called for the first failure. */
  onFailed(): void;
}

/** Every style that was shown, for starts without a connection: nothing can be drawn on a map without one. */
const CACHE = 'map-styles';

async function keep(url: string, style: StyleSpecification) {
  const cache = await caches.open(CACHE);
  await cache.put(url, new Response(JSON.stringify(style)));
  // The pins are among its pictures.
  await Promise.allSettled(listStyleParts(style).map((part) => cache.add(part)));
}

async function fetchStyle(url: string) {
  const control = new AbortController();
  setTimeout(() => control.abort(), LIMIT_MS);
  try {
    return { answer: await fetch(url, { signal: control.signal }), isKept: false };
  } catch (error) {
    const kept = await findKept(url);
    if (!kept) throw error;
    return { answer: kept, isKept: true };
  }
}

/**
 * Fetches a style, and asks again until it comes: after a pause, and as soon as the device is online. The engine
 * itself would give up the style that it has, and leave a white page when the new one fails. Returns the way to stop.
 * A kept style is loaded anew with the connection, since the engine gives up the sources that it could not reach.
 */
export function loadStyle(url: string, { onLoaded, onFailed }: Callbacks): () => void {
  let isStopped = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let hasFailed = false;
  let showsKept = false;

  const stop = () => {
    isStopped = true;
    clearTimeout(timer);
    window.removeEventListener('online', retry);
  };

  const ask = async () => {
    timer = undefined;
    try {
      const { answer, isKept } = await fetchStyle(url);
      if (!answer.ok) throw new Error(`No style: ${answer.status}`);
      const style: StyleSpecification = await answer.json();
      if (isStopped) return;
      if (isKept) {
        timer = setTimeout(ask, RETRY_MS);
        if (showsKept) return;
      } else {
        stop();
        // Some windows keep nothing.
        keep(url, style).catch(() => undefined);
      }
      showsKept = isKept;
      onLoaded(style);
    } catch {
      if (isStopped) return;
      if (!hasFailed) onFailed();
      hasFailed = true;
      timer = setTimeout(ask, RETRY_MS);
    }
  };

  function retry() {
    if (timer === undefined) return;
    clearTimeout(timer);
    ask();
  }

  window.addEventListener('online', retry);
  ask();
  return stop;
}
