import { resolver } from '@/utils/resolver';
import type { Tabs } from '.';

interface Request {
  use(lock: object | null): Promise<unknown>;
  end(): void;
}

/** One lock for all tabs, as the browser keeps it. */
class Locks {
  private queue: Request[] = [];

  request = (_name: string, { signal }: LockOptions, use: Request['use']) =>
    new Promise<void>((resolve, reject) => {
      const request = { use, end: resolve };
      this.queue.push(request);
      signal?.addEventListener('abort', () => {
        if (this.queue.indexOf(request) < 1) return;
        this.queue = this.queue.filter((other) => other !== request);
        reject(new Error('aborted'));
      });
      if (this.queue.length === 1) void this.grant();
    });

  private async grant() {
    const [request] = this.queue;
    await request?.use({});
    request?.end();
    this.queue.shift();
    if (this.queue.length > 0) void this.grant();
  }
}

let log: string[];
let first: Tabs;
let second: Tabs;

function openTab(name: string): Tabs {
  let tab!: Tabs;
  jest.isolateModules(() => {
    tab = require('.').tabs;
  });
  tab.start(async () => void log.push(`${name} exchanges`));
  return tab;
}

const makeWork = (name: string, ms: number) => async () => {
  log.push(`${name} begins`);
  await new Promise((resolve) => setTimeout(resolve, ms));
  log.push(`${name} ends`);
  return name;
};

beforeEach(() => {
  jest.useFakeTimers();
  Object.defineProperty(navigator, 'locks', { value: new Locks(), configurable: true });
  log = [];
  [first, second] = [openTab('first'), openTab('second')];
});
afterEach(() => {
  jest.useRealTimers();
  Reflect.deleteProperty(navigator, 'locks');
});

const IN_TURN = ['first begins', 'first ends', 'second begins', 'second ends'];
const AT_ONCE = ['first begins', 'second begins', 'first ends', 'second ends'];

test.each<[string, () => Promise<unknown>[], string[], unknown[]]>([
  [
    'two tabs take turns',
    () => [first.alone('a', makeWork('first', 50)), second.alone('a', makeWork('second', 50))],
    IN_TURN,
    ['first', 'second'],
  ],
  [
    'one tab does several things at once',
    () => [first.alone('a', makeWork('first', 50)), first.alone('a', makeWork('second', 50))],
    AT_ONCE,
    ['first', 'second'],
  ],
  [
    'what another tab is at can be left to it',
    () => [first.alone('a', makeWork('first', 9000)), second.unlessElsewhere('a', makeWork('second', 50))],
    ['first begins', 'first ends'],
    ['first', undefined],
  ],
  [
    'what a tab leaves as it closes goes on in another',
    () => [first.alone('a', makeWork('first', 50)), second.unlessElsewhere('a', makeWork('second', 50))],
    IN_TURN,
    ['first', 'second'],
  ],
  [
    'a tab that sleeps is not waited for any longer than said',
    () => [first.alone('a', makeWork('first', 9000)), second.alone('a', makeWork('second', 50), 1000)],
    ['first begins', 'second begins', 'second ends', 'first ends'],
    ['first', 'second'],
  ],
])('%s', async (_, act, expected, results) => {
  const work = act();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(log.filter((line) => !line.endsWith('exchanges'))).toEqual(expected);
  expect(await Promise.all(work)).toEqual(results);
});

test('a busy page, which hears of its turn only when its patience is over, takes it', async () => {
  const request = (_name: string, { signal }: LockOptions, use: Request['use']) =>
    new Promise((resolve, reject) => {
      signal?.addEventListener('abort', reject);
      setTimeout(() => signal?.aborted || resolve(use({})), 1000);
    });
  Object.defineProperty(navigator, 'locks', { value: { request }, configurable: true });
  const work = first.unlessElsewhere('a', makeWork('first', 50));
  await jest.advanceTimersByTimeAsync(2000);
  expect(await work).toBe('first');
});

test('work begins with what the others have saved, and ends with all saved', async () => {
  const work = [first.alone('a', makeWork('first', 50)), second.alone('a', makeWork('second', 50))];
  await jest.advanceTimersByTimeAsync(1000);
  await Promise.all(work);
  const one = (name: string) => [`${name} exchanges`, `${name} begins`, `${name} ends`, `${name} exchanges`];
  expect(log).toEqual([...one('first'), ...one('second')]);
});

test('a tab that falls asleep while it waits lets others go first', async () => {
  const work = [first.alone('a', makeWork('first', 50))];
  await jest.advanceTimersByTimeAsync(10);
  work.push(second.alone('a', makeWork('second', 50)));
  document.dispatchEvent(new Event('freeze'));
  await jest.advanceTimersByTimeAsync(1000);
  work.push(first.alone('a', makeWork('first', 50)));
  document.dispatchEvent(new Event('resume'));
  await jest.advanceTimersByTimeAsync(1000);
  await Promise.all(work);
  expect(log.filter((line) => !line.endsWith('exchanges'))).toEqual([
    'first begins',
    'first ends',
    ...IN_TURN,
  ]);
});

test.each([
  ['stays in front', [], []],
  ['is left', ['hidden'], ['first exchanges']],
  ['is left and looked at again', ['hidden', 'visible'], ['first exchanges']],
])(
  'before it acts on an answer, a tab that %s hears what it may have missed',
  async (_, states, expected) => {
    for (const end of ['resolve', 'reject'] as const) {
      log = [];
      const answer = resolver();
      const seen = first.waitFor(answer).then(
        () => [...log],
        () => [...log],
      );
      for (const value of states) {
        Object.defineProperty(document, 'visibilityState', { value, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }
      answer[end]();
      expect(await seen).toEqual(expected);
      Reflect.deleteProperty(document, 'visibilityState');
    }
  },
);
