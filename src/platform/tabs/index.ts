import { type Resolver, resolver } from '@/utils/resolver';
import type { Tabs } from './types';

interface Hold {
  /** Whether this tab may go on. */
  isOurs: Promise<boolean>;
  count: number;
  end: Resolver<void>;
}

/** What this tab is at, or waits for. */
const holds = new Map<string, Hold>();

let exchange: () => Promise<void> = async () => undefined;

interface Manner {
  ifAvailable?: true;
  patienceMs?: number;
}

function request(name: string, { patienceMs, ifAvailable }: Manner): Hold {
  const end = resolver();
  const impatience = new AbortController();
  const timer = patienceMs && setTimeout(() => impatience.abort(), patienceMs);
  const isOurs = new Promise<boolean>((resolve) => {
    const hold = async (lock: Lock | null) => {
      clearTimeout(timer);
      if (lock) await exchange();
      resolve(Boolean(lock));
      return lock && end;
    };
    const options = ifAvailable ? { ifAvailable } : { signal: impatience.signal };
    // Fails when the tab that is at it sleeps, and where a browser allows no locks.
    navigator.locks.request(`quarvel.${name}`, options, hold).catch(() => resolve(true));
  });
  return { isOurs, count: 0, end };
}

async function run<Result>(name: string, manner: Manner, work: () => Promise<Result>) {
  // Pages without encryption have none, but for those of this device.
  if (!globalThis.navigator?.locks) return work();
  const hold = holds.get(name) ?? request(name, manner);
  holds.set(name, hold);
  hold.count += 1;
  try {
    return (await hold.isOurs) ? await work() : undefined;
  } finally {
    await exchange();
    hold.count -= 1;
    if (hold.count === 0) {
      holds.delete(name);
      hold.end.resolve();
    }
  }
}

export const tabs: Tabs = {
  alone: <Result>(name: string, work: () => Promise<Result>, patienceMs?: number) =>
    run(name, { patienceMs }, work) as Promise<Result>,
  unlessElsewhere: (name, work) => run(name, { ifAvailable: true }, work),
  start(exchangeSaved) {
    exchange = exchangeSaved;
  },
};

export type { Tabs } from './types';
