import { type DBSchema, type IDBPDatabase, openDB } from 'idb';
import type { Journal } from './types';

interface Schema extends DBSchema {
  lines: { key: number; value: string };
}

const NAME = 'quarvel.journal';

let database: Promise<IDBPDatabase<Schema>> | undefined;

// The next caller tries again: browsers close the connection when they run short of storage.
function forget() {
  database = undefined;
}

function open() {
  database ??= openDB<Schema>(NAME, 1, {
    upgrade: (db) => void db.createObjectStore('lines', { autoIncrement: true }),
    terminated: forget,
  }).catch((error) => {
    forget();
    throw error;
  });
  return database;
}

const otherTabs = globalThis.BroadcastChannel && new BroadcastChannel(NAME);

/** The number of the last line that this tab has seen. */
let last = 0;

export const journal: Journal = {
  async add(line) {
    const transaction = (await open()).transaction('lines', line === undefined ? 'readonly' : 'readwrite');
    const newLines = IDBKeyRange.lowerBound(last, true);
    const adding = line === undefined ? undefined : transaction.store.add?.(line);
    const reading = Promise.all([transaction.store.getAllKeys(newLines), transaction.store.getAll(newLines)]);
    // Otherwise the browser drops the line when the page is left at this moment.
    transaction.commit();
    const [added, [keys, lines]] = await Promise.all([adding, reading, transaction.done]);
    if (added !== undefined) otherTabs?.postMessage(added);
    // A call that began at the same time may have given some of them.
    const unseen = lines.filter((_, index) => keys[index] > last);
    last = Math.max(last, ...keys.slice(-1));
    return unseen;
  },
  async replace(line) {
    const seen = last;
    const transaction = (await open()).transaction('lines', 'readwrite');
    // In the place of the last one: who has seen that has no need to read the new one.
    const replacing = [
      transaction.store.delete(IDBKeyRange.upperBound(seen)),
      transaction.store.put(line, seen),
    ];
    // Otherwise a tab that falls asleep at this moment keeps the others from saving.
    transaction.commit();
    await Promise.all([...replacing, transaction.done]);
  },
  listen(onLines) {
    if (otherTabs) otherTabs.onmessage = onLines;
  },
};

export type { Journal } from './types';
