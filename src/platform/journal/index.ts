import { type DBSchema, type IDBPDatabase, openDB } from 'idb';
import { generateUniqId } from '@/utils/clientIds';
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

const LEFT = `${NAME}.left.`;
const ownKey = LEFT + generateUniqId();

/** Lines on their way. When the page is left, browsers drop those that still wait for another save to end. */
const underWay = new Set<string>();
let isLeaving = false;

/** Local storage takes them even then. Another tab adds them at once, or else the next start. */
function leaveLines() {
  if (!isLeaving || underWay.size === 0) return;
  try {
    localStorage.setItem(ownKey, JSON.stringify([...underWay]));
  } catch {
    // It is full, and the line may still get through.
  }
}

globalThis.addEventListener?.('pagehide', () => {
  isLeaving = true;
  leaveLines();
});
globalThis.addEventListener?.('pageshow', () => {
  isLeaving = false;
});

const taken = new Set<string>();

/** Each is added once: a second time it could undo what has changed since. */
function takeLeftKeys() {
  if (isLeaving) return [];
  const keys = Object.keys(globalThis.localStorage ?? {}).filter(
    (key) => key.startsWith(LEFT) && !taken.has(key),
  );
  for (const key of keys) taken.add(key);
  return keys;
}
const readLeft = (key: string): string[] => JSON.parse(localStorage.getItem(key) ?? '[]');

async function addAll(added: string[]) {
  const transaction = (await open()).transaction('lines', added.length === 0 ? 'readonly' : 'readwrite');
  const newLines = IDBKeyRange.lowerBound(last, true);
  const adding = Promise.all(added.map((line) => transaction.store.add?.(line)));
  const reading = Promise.all([transaction.store.getAllKeys(newLines), transaction.store.getAll(newLines)]);
  // Otherwise the browser drops the line when the page is left at this moment.
  transaction.commit();
  const [numbers, [keys, lines]] = await Promise.all([adding, reading, transaction.done]);
  if (numbers.length > 0) otherTabs?.postMessage(numbers.at(-1));
  // A call that began at the same time may have given some of them.
  const unseen = lines.filter((_, index) => keys[index] > last);
  last = Math.max(last, ...keys.slice(-1));
  return unseen;
}

export const journal: Journal = {
  async add(line) {
    const own = line === undefined ? [] : [line];
    for (const text of own) underWay.add(text);
    leaveLines();
    const leftKeys = takeLeftKeys();
    try {
      const lines = await addAll([...leftKeys.flatMap(readLeft), ...own]);
      for (const key of leftKeys) localStorage.removeItem(key);
      return lines;
    } finally {
      for (const key of leftKeys) taken.delete(key);
      for (const text of own) underWay.delete(text);
    }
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
    globalThis.addEventListener?.('storage', ({ key, newValue }) => {
      if (newValue && key?.startsWith(LEFT)) onLines();
    });
  },
};

export type { Journal } from './types';
