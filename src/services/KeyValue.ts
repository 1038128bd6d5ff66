import { isPlainObject } from '@/utils/objects';
import { readFile, writeFile } from './files';
import { KV_PATH } from './paths';

const WRITE_DELAY_MS = 5000;

type Items = Record<string, unknown>;

/** A small map that answers at once from memory and follows into its file a few seconds later. */
export class KeyValueClass {
  private items: Items = {};
  private readonly removedEarly = new Set<string>();
  private isReady = false;
  private isWritePending = false;
  private hasChanged = false;

  /** Changes made before the file was read are kept on top of what it holds. */
  async initialize() {
    const stored = await readFile(KV_PATH);
    if (this.isReady) return;
    const known: Items = isPlainObject(stored) ? stored : {};
    for (const key of this.removedEarly) delete known[key];
    this.items = { ...known, ...this.items };
    this.isReady = true;
    if (this.hasChanged) this.scheduleWrite();
  }

  getItem<T = unknown>(key: string): T | undefined {
    return Object.hasOwn(this.items, key) ? (this.items[key] as T) : undefined;
  }

  setItem(key: string, value: unknown) {
    this.items[key] = value;
    this.removedEarly.delete(key);
    this.persist();
  }

  removeItem(key: string) {
    delete this.items[key];
    if (!this.isReady) this.removedEarly.add(key);
    this.persist();
  }

  persist() {
    this.hasChanged = true;
    if (this.isReady) this.scheduleWrite();
  }

  private scheduleWrite() {
    if (this.isWritePending) return;
    this.isWritePending = true;
    setTimeout(() => this.write(), WRITE_DELAY_MS);
  }

  private async write() {
    this.hasChanged = false;
    if (!(await writeFile(KV_PATH, this.items))) this.hasChanged = true;
    this.isWritePending = false;
    if (this.hasChanged) this.scheduleWrite();
  }
}

export const KeyValue = new KeyValueClass();
