import type { KeyValueStorage } from '@/platform/keyValueStorage/types';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';

export type SavedSlices = Record<string, unknown>;

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const WRITE_DELAY_MS = 100;

/** Storage can fail for a moment: a phone that is still locked, a database that another tab upgrades. */
const READ_PAUSES_MS = [100, 200, 400, 800, 1600];

async function readPatiently(read: () => Promise<string | null>): Promise<string | null> {
  for (const pause of READ_PAUSES_MS) {
    try {
      return await read();
    } catch {
      await wait(pause);
    }
  }
  return read();
}

/**
 * Keeps each slice under a key of its own, so that a small change doesn't write the whole store again.
 * Changes that follow each other closely are written once. What could not be read is never written: it would
 * replace a sound copy by defaults.
 *
 * `basis` names the slice that another one is of no use without; the other is only written after it.
 */
export function createSliceStorage(storage: KeyValueStorage, basis: Record<string, string> = {}) {
  const readable = new Set<string>();
  const written = new Map<string, unknown>();
  let waiting: { key: string; slices: SavedSlices } | undefined;
  let writing: Promise<void> | undefined;

  async function writeSlice(key: string, slices: SavedSlices, name: string) {
    const itemKey = `${key}:${name}`;
    const slice = slices[name];
    if (!readable.has(itemKey) || written.get(itemKey) === slice) return;
    const base = basis[name];
    if (base && written.get(`${key}:${base}`) !== slices[base]) return;
    try {
      await storage.setItem(itemKey, JSON.stringify(slice));
      written.set(itemKey, slice);
    } catch (error) {
      // Tried again with the next change of any slice.
      AnalyticsService.exception('persist_store_write_error', error, { slice: name });
    }
  }

  async function writeWaiting() {
    await wait(WRITE_DELAY_MS);
    while (waiting) {
      const { key, slices } = waiting;
      waiting = undefined;
      const names = Object.keys(slices).sort((a, b) => Number(a in basis) - Number(b in basis));
      for (const name of names) await writeSlice(key, slices, name);
    }
    // At once: what is set a moment later would otherwise wait for a loop that has ended.
    writing = undefined;
  }

  return {
    async getItem(itemKey: string) {
      const value = await readPatiently(() => storage.getItem(itemKey));
      readable.add(itemKey);
      return value;
    },
    removeItem: (itemKey: string) => storage.removeItem(itemKey),
    setItem(key: string, slices: SavedSlices): Promise<void> {
      waiting = { key, slices: { ...slices } };
      writing ??= writeWaiting();
      return writing;
    },
  };
}
