import type { KeyValueStorage } from '@/platform/keyValueStorage/types';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';

export type SavedSlices = Record<string, unknown>;

const WRITE_DELAY_MS = 100;

/**
 * Keeps each slice under a key of its own, so that a small change doesn't write the whole store again.
 * Changes that follow each other closely are written once.
 */
export function createSliceStorage(storage: KeyValueStorage) {
  const written = new Map<string, unknown>();
  let waiting: { key: string; slices: SavedSlices } | undefined;
  let writing: Promise<void> | undefined;

  async function writeWaiting() {
    await new Promise((resolve) => setTimeout(resolve, WRITE_DELAY_MS));
    while (waiting) {
      const { key, slices } = waiting;
      waiting = undefined;
      for (const [name, slice] of Object.entries(slices)) {
        const itemKey = `${key}:${name}`;
        if (name === '_persist' || written.get(itemKey) === slice) continue;
        try {
          await storage.setItem(itemKey, JSON.stringify(slice));
          written.set(itemKey, slice);
        } catch (error) {
          // Tried again with the next change of any slice.
          AnalyticsService.exception('persist_store_write_error', error, { slice: name });
        }
      }
    }
  }

  return {
    getItem: (itemKey: string) => storage.getItem(itemKey),
    removeItem: (itemKey: string) => storage.removeItem(itemKey),
    setItem(key: string, slices: SavedSlices): Promise<void> {
      waiting = { key, slices: { ...slices } };
      writing ??= writeWaiting().finally(() => {
        writing = undefined;
      });
      return writing;
    },
  };
}
