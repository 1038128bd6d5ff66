import type { StyleSpecification } from 'maplibre-gl';
import { findKept } from '../../offlineMaps/browser/keptMaps';

const RETRY_MS = 5000;

interface Callbacks {
  onLoaded(style: StyleSpecification): void;
  /** Called for the first failure. */
  onFailed(): void;
}

async function fetchStyle(url: string, signal: AbortSignal) {
  try {
    return await fetch(url, { signal });
  } catch (error) {
    const kept = await findKept(url);
    if (!kept) throw error;
    return kept;
  }
}

/**
 * Fetches a style, and asks again until it comes: after a pause, and as soon as the device is online. The engine
 * itself would give up the style that it has, and leave a white page when the new one fails. Returns the way to stop.
 */
export function loadStyle(url: string, { onLoaded, onFailed }: Callbacks): () => void {
  const control = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let hasFailed = false;

  const stop = () => {
    control.abort();
    clearTimeout(timer);
    window.removeEventListener('online', retry);
  };

  const ask = async () => {
    timer = undefined;
    try {
      const answer = await fetchStyle(url, control.signal);
      if (!answer.ok) throw new Error(`No style: ${answer.status}`);
      const style: StyleSpecification = await answer.json();
      if (control.signal.aborted) return;
      stop();
      onLoaded(style);
    } catch {
      if (control.signal.aborted) return;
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
