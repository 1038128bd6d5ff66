import { writeContent } from './contents';
import { type PlatformFiles, PROGRESS_INTERVAL_MS } from './types';

async function readAll(body: ReadableStream<Uint8Array>, onChunk: (length: number) => void) {
  const chunks: Uint8Array[] = [];
  const reader = body.getReader();
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    chunks.push(part.value);
    onChunk(part.value.length);
  }
  return chunks;
}

function join(chunks: Uint8Array[], length: number): ArrayBuffer {
  const whole = new Uint8Array(length);
  let at = 0;
  for (const chunk of chunks) {
    whole.set(chunk, at);
    at += chunk.length;
  }
  return whole.buffer;
}

/** A server that falls silent would otherwise hold up every later download. */
const SILENCE_MS = 60_000;

/** Ends with the given signal, or after a silence. */
function endOnSilence(signal?: AbortSignal) {
  const control = new AbortController();
  const abort = () => control.abort();
  let timer = setTimeout(abort, SILENCE_MS);
  if (signal?.aborted) abort();
  signal?.addEventListener('abort', abort);
  return {
    signal: control.signal,
    onSign() {
      clearTimeout(timer);
      timer = setTimeout(abort, SILENCE_MS);
    },
    stop() {
      clearTimeout(timer);
      signal?.removeEventListener('abort', abort);
    },
  };
}

export const download: PlatformFiles['download'] = async (url, path, { onProgress, signal } = {}) => {
  const silence = endOnSilence(signal);
  try {
    const response = await fetch(url, { signal: silence.signal });
    if (!response.ok || !response.body) throw new Error(`The server answered ${response.status}`);
    const total = Number(response.headers.get('content-length')) || 0;
    let received = 0;
    let reportedAt = 0;
    const chunks = await readAll(response.body, (length) => {
      silence.onSign();
      received += length;
      const now = Date.now();
      if (now - reportedAt < PROGRESS_INTERVAL_MS) return;
      reportedAt = now;
      onProgress?.(received, total);
    });
    onProgress?.(received, total);
    const mimeType = response.headers.get('content-type') ?? '';
    await writeContent(path, { bytes: join(chunks, received), mimeType });
  } finally {
    silence.stop();
  }
};
