import type { PendingStep } from '@/screens/trips/state/tripUndoSlice';
import type { AppAction } from '../types';

// Several tabs with one journal, which answers late and in its own time. Each seed is another walk.
const RUNS = Number(process.env.TAB_RUNS ?? 8);
const FIRST_SEED = Number(process.env.TAB_SEED ?? 1);

interface Listener {
  isOpen: boolean;
  tell(): void;
}
const mockLines = new Map<number, string>();
const mockListeners = new Set<Listener>();
let mockTurn: Promise<unknown> = Promise.resolve();
let seed = 1;
const mockRandom = (limit: number) => {
  seed = (seed * 48_271) % 2_147_483_647;
  return seed % limit;
};

jest.mock('@/platform/secureStore', () => ({ secureStore: undefined }));
jest.mock('@/platform/journal', () => {
  const tab: Listener = { isOpen: true, tell: () => undefined };
  mockListeners.add(tab);
  let last = 0;
  /** A closed tab's work is done, but hears of nothing. */
  async function inTurn<Result>(work: () => Result): Promise<Result> {
    if (!tab.isOpen) return new Promise(() => undefined);
    const done = mockTurn.then(async () => {
      await new Promise((resolve) => setTimeout(resolve, mockRandom(60)));
      return work();
    });
    mockTurn = done;
    const result = await done;
    return tab.isOpen ? result : new Promise(() => undefined);
  }
  return {
    tab,
    journal: {
      add: (line?: string) =>
        inTurn(() => {
          if (line !== undefined) {
            mockLines.set(Math.max(0, ...mockLines.keys()) + 1, line);
            for (const other of mockListeners)
              if (other !== tab && other.isOpen) setTimeout(other.tell, mockRandom(60));
          }
          const unseen = [...mockLines].filter(([key]) => key > last).sort(([a], [b]) => a - b);
          last = Math.max(last, ...mockLines.keys());
          return unseen.map(([, text]) => text);
        }),
      replace(line: string) {
        const seen = last;
        return inTurn(() => {
          for (const key of [...mockLines.keys()]) if (key <= seen) mockLines.delete(key);
          mockLines.set(seen, line);
        });
      },
      listen: (onLines: () => void) => void Object.assign(tab, { tell: onLines }),
    },
  };
});

function open() {
  let opened!: typeof import('../store') & { tab: Listener };
  jest.isolateModules(() => {
    opened = { ...require('../store'), tab: require('@/platform/journal').tab };
  });
  return opened;
}
type Tab = ReturnType<typeof open>;

const getReviews = ({ store }: Tab) => store.getState().models.modelsById.reviews ?? {};
const getSteps = ({ store }: Tab) => store.getState().tripUndo.steps;
const read = (tab: Tab) => [getReviews(tab), getSteps(tab)];
const update = (models: object, removeFromModels?: object): AppAction => ({
  type: 'UPDATE_MODELS_BY_ID',
  payload: { models, removeFromModels },
});
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

/** The app shows nothing before. A first start also reads storage that doesn't go by this clock. */
async function untilRestored(tabs: Tab[]) {
  while (!tabs.every(({ persistor }) => persistor.getState().bootstrapped)) await pass(20);
}

beforeEach(() => void jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] }));
afterEach(() => void jest.useRealTimers());

test.each(Array.from({ length: RUNS }, (_, run) => FIRST_SEED + run))(
  'all tabs come to the same, and keep all that was made (%d)',
  async (run) => {
    seed = run * 7919;
    mockLines.clear();
    mockListeners.clear();
    let tabs = [open(), open()];
    await untilRestored(tabs);
    const kept = new Set<string>();
    const put = (tab: Tab, id: string) => {
      const body = ['Calm', 'Windy'][mockRandom(2)];
      tab.store.dispatch(update({ reviews: { [id]: { id, type: 'reviews', body } } }));
    };
    for (let step = 1; step <= 60; step += 1) {
      const tab = tabs[mockRandom(tabs.length)];
      const ids = Object.keys(getReviews(tab));
      const id = ids[mockRandom(ids.length || 1)];
      const kind = mockRandom(10);
      if (kind < 3) {
        put(tab, `review${step}`);
        kept.add(`review${step}`);
      } else if (kind < 6 && id) put(tab, id);
      else if (kind === 6 && id) {
        tab.store.dispatch(update({}, { reviews: [{ key: 'id', value: id }] }));
        kept.delete(id);
      } else if (kind === 7) {
        const [done, ...others] = getSteps(tab);
        const payload = [...others, { id: `step${step}` }] as PendingStep[];
        tab.store.dispatch({ type: 'SET_TRIP_UNDO', payload });
        kept.add(`step${step}`);
        if (done) kept.delete(done.id);
      } else if (kind === 8 && tabs.length > 1) {
        // As the browser does when it hides a tab.
        void tab.persistor.flush();
        await pass(0);
        tab.tab.isOpen = false;
        tabs = tabs.filter((other) => other !== tab);
      } else if (tabs.length < 4) {
        tabs.push(open());
        await untilRestored(tabs);
      }
      await pass([0, 5, 30, 200][mockRandom(4)]);
    }
    await pass(5000);
    const next = open();
    await pass(5000);
    for (const tab of tabs) expect(read(tab)).toEqual(read(next));
    const found = [...Object.keys(getReviews(next)), ...getSteps(next).map((step) => step.id)];
    expect(found.sort()).toEqual([...kept].sort());
  },
);
