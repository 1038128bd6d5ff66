import { tabs } from '@/platform/tabs';

/** Longer than any write is waited for. The server knows what it gets once more from a tab that slept. */
const PATIENCE_MS = 40_000;

const turns = new Map<string, Promise<unknown>>();

export const getTurnKey = ({ type, id }: { type: string; id?: unknown }) => `${type}/${id}`;

function setTurn(key: string, turn: Promise<unknown>) {
  turns.set(key, turn);
  const end = () => {
    if (turns.get(key) === turn) turns.delete(key);
  };
  turn.then(end, end);
}

/** One write of a model at a time, in all tabs: the next begins when the one before it has been answered. */
export function inTurn<T>(key: string, write: () => Promise<T>): Promise<T> {
  const run = () => tabs.alone(`write/${key}`, write, PATIENCE_MS);
  const turn = turns.get(key)?.then(run, run) ?? run();
  setTurn(key, turn);
  return turn;
}

/** For a write that only goes into the queue: it waits for no answer, but later writes wait for it. */
export function atOnce<T>(key: string, write: () => Promise<T>): Promise<T> {
  const earlier = turns.get(key);
  const done = write();
  setTurn(key, Promise.allSettled([earlier, done]));
  return done;
}

/** The last write of a model that is still under way. */
export const getCurrentTurn = (key: string) => turns.get(key);
