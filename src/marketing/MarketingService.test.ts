import type { MarketingPage, MarketingPageContent } from './types';

type Entry = Partial<MarketingPage> | object | null;

const document = (text = 'Hello') => ({ items: [{ component: 'text', config: { text } }] });
const shown = (pageID: string) => expect.objectContaining({ metadata: expect.objectContaining({ pageID }) });

/** A launch of its own: nothing but the key-value items and the served configuration comes from outside. */
function launch(entries: Record<string, Entry>, items: Record<string, unknown> = {}) {
  jest.resetModules();
  const { AnalyticsService } = require('@/services/analytics/AnalyticsService');
  const { RemoteConfigService } = require('@/services/remoteConfig');
  const { KeyValue } = require('@/services/KeyValue');
  const { connectStore } = require('@/services/storeAccess');
  const { createTestStore } = require('@/actions/testing/createTestStore');
  const { MarketingService } = require('./MarketingService') as typeof import('./MarketingService');

  const pages = Object.fromEntries(
    Object.entries(entries).map(([id, entry]) => [id, entry && { id, content: 'template', ...entry }]),
  );
  const template = { id: 'template', template: true, content: document() };
  const values: Record<string, unknown> = {
    marketingPages: { ...pages, _meta: { variant: 'b' } },
    template,
    other: { ...template, id: 'other' },
  };
  jest.spyOn(RemoteConfigService, 'getRemoteValue').mockImplementation((key) => values[key as string]);
  for (const [key, value] of Object.entries(items)) KeyValue.setItem(key, value);

  const store = createTestStore({});
  connectStore(store);
  const signIn = (user: object = {}) => {
    const { setSession } = require('@/store/session/sessionSlice');
    const { updateModelsById } = require('@/store/models/modelActions');
    store.dispatch(setSession({ authToken: 'a', userId: '1' }));
    store.dispatch(updateModelsById({ users: { 1: { id: '1', type: 'users', name: 'Ann', ...user } } }));
  };

  const messages: { event: string; params: Record<string, unknown> }[] = [];
  AnalyticsService.use((message: (typeof messages)[0], next: () => void) => {
    messages.push(message);
    // Some outlets take their time.
    return Promise.resolve().then(next);
  });
  MarketingService.initialize();

  const send = async (...events: string[]) => {
    for (const event of events) AnalyticsService.event(event);
    await jest.advanceTimersByTimeAsync(10);
  };
  const display = (name: string) => {
    const setContent = jest.fn<void, [MarketingPageContent]>();
    const clearContent = jest.fn();
    const unregister = MarketingService.registerMarketingDisplay(name, setContent, clearContent);
    return {
      setContent,
      clearContent,
      unregister,
      getShown: () => setContent.mock.calls.map(([content]) => content.metadata?.pageID),
    };
  };
  const count = (event: string) => messages.filter((message) => message.event === event).length;
  return { MarketingService, KeyValue, values, messages, signIn, send, display, count };
}

const monday = new Date(2027, 2, 1, 12);

beforeEach(() => jest.useFakeTimers({ now: monday }));
afterEach(() => jest.useRealTimers());

test('a page shows on the message that completes its counts, and on later ones', async () => {
  const app = launch({ page: { screenType: 'slot', requiredEvents: { visit: 2, search: 1 } } });
  const slot = app.display('slot');
  await app.send('visit', 'app_load_complete');
  await app.send('visit', 'search');
  expect(slot.getShown()).toEqual([]);
  await app.send('visit');
  expect(slot.getShown()).toEqual(['page']);
  await app.send('search');
  expect(slot.getShown()).toEqual(['page']);
  expect(app.count('marketing_event_screen_view_page')).toBe(2);

  app.MarketingService.marketingPageHasShown = undefined;
  await app.send('search');
  expect(slot.getShown()).toEqual(['page', 'page']);
  const view = app.messages.find(({ event }) => event === 'marketing_event_screen_view');
  expect(view?.params).toMatchObject({
    source: 'visit',
    pageID: 'page',
    pageVariant: 'b',
    templateID: 'template',
    audience: 'anonymous',
  });
});

test('a second load message, as from a link, neither lists pages twice nor starts the counts anew', async () => {
  const app = launch({ page: { screenType: 'slot', requiredEvents: { visit: 2 } } });
  const slot = app.display('slot');
  await app.send('app_load_complete', 'visit', 'app_load_complete', 'visit');
  expect(slot.getShown()).toEqual(['page']);
  expect(app.count('marketing_pages_loaded')).toBe(1);
});

test('the first page that passes wins, even without a display; unfit ones are passed over', async () => {
  const app = launch({
    members: { event: 'visit', screenType: 'slot', audience: ['orvoUser'] },
    nobody: { event: 'visit', screenType: 'slot', audience: [] },
    homeless: { event: 'visit', screenType: 'elsewhere' },
    last: { event: 'visit', screenType: 'slot' },
  });
  const slot = app.display('slot');
  await app.send('app_load_complete', 'visit');
  expect(slot.getShown()).toEqual([]);
  expect(app.messages.at(-1)).toMatchObject({
    event: 'marketing_page_not_found',
    params: { pageID: 'homeless' },
    error: new Error('Failed to load marketing content page.'),
  });
  app.signIn();
  await app.send('visit');
  expect(slot.getShown()).toEqual(['members']);
});

test('what pages report never triggers them again, while others may follow', async () => {
  const everywhere = { requiredEvents: { marketing_screen_view: 1, marketing_event_screen_view: 1 } };
  const app = launch({
    self: { screenType: 'a', event: 'marketing_screen_view' },
    missing: { screenType: 'a', event: 'marketing_page_missing', content: 'nothing' },
    start: { screenType: 'a', event: 'visit' },
    lost: { screenType: 'a', event: 'lose', content: 'nothing' },
    ...Object.fromEntries(
      Array.from({ length: 30 }, (_, index) => [`loop${index}`, { ...everywhere, screenType: 'b' }]),
    ),
  });
  const a = app.display('a');
  app.display('b');
  await app.send('app_load_complete', 'visit');
  expect(a.getShown().slice(0, 2)).toEqual(['start', 'self']);
  expect(app.messages.length).toBeLessThan(100);

  await app.send('lose');
  expect(app.messages.length).toBeLessThan(200);
  expect(app.count('marketing_page_not_found')).toBeGreaterThan(0);
  const settled = app.messages.length;
  await app.send();
  expect(app.messages).toHaveLength(settled);
});

test('pages that follow from what they draw come to an end', async () => {
  const app = launch({ a: { screenType: 'a', event: 'b_drawn' }, b: { screenType: 'b', event: 'a_drawn' } });
  const { AnalyticsService } = require('@/services/analytics/AnalyticsService');
  let drawn = 0;
  for (const name of ['a', 'b']) {
    app.MarketingService.registerMarketingDisplay(name, () => {
      drawn++;
      setTimeout(() => AnalyticsService.event(`${name}_drawn`), 0);
    });
  }
  await app.send('app_load_complete', 'a_drawn');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(drawn).toBe(5);
});

test('an account event clears all displays once and offers their pages; the last one stays', async () => {
  const app = launch({
    first: { screenType: 'slot' },
    second: { screenType: 'slot' },
    members: { screenType: 'other', audience: ['orvoUser'] },
    dialog: { screenType: 'prompt' },
  });
  const [slot, other] = [app.display('slot'), app.display('other')];
  await app.send('app_load_complete');
  expect(slot.getShown()).toEqual(['first', 'second']);
  expect(slot.clearContent).toHaveBeenCalledTimes(1);
  expect(app.display('slot').getShown()).toEqual([]);

  const prompt = app.display('prompt');
  await app.send();
  expect(prompt.getShown()).toEqual(['dialog']);
  app.signIn();
  await app.send('user_join');
  expect(other.getShown()).toEqual([]);
  await app.send('user_login');
  expect(other.getShown()).toEqual(['members']);
  expect(prompt.getShown()).toEqual(['dialog']);
  expect(prompt.clearContent).toHaveBeenCalledTimes(1);
});

test('of two slots with one name the last gets the offers, and then the one before it again', async () => {
  const app = launch({ page: { screenType: 'slot' } });
  await app.send('app_load_complete');
  const below = app.display('slot');
  await app.send();
  const above = app.display('slot');
  await app.send('user_profile_edit');
  expect([below.getShown().length, above.getShown().length]).toEqual([1, 1]);
  expect(below.clearContent).toHaveBeenCalled();
  above.unregister();
  await app.send();
  expect(below.getShown()).toEqual(['page', 'page']);
  await app.send('user_profile_edit');
  expect(below.getShown()).toHaveLength(3);
  expect(above.getShown()).toHaveLength(1);
});

test('full-screen pages without a trigger wait to be opened by their id', async () => {
  const app = launch({ tour: { screenType: 'fullScreen' }, gated: { screenType: 'fullScreenWithAuth' } });
  const push = jest.spyOn(require('@/navigation/NavigationService').NavigationService, 'push');
  await app.send('app_load_complete');
  expect(push).not.toHaveBeenCalled();
  expect(await app.MarketingService.getPageContent('tour')).toEqual(shown('tour'));
});

test('a full-screen page on its way outlives a sign-in, which takes back what waits for other places', async () => {
  const app = launch({
    welcome: { screenType: 'fullScreen', event: 'user_join' },
    spot: { screenType: 'slot', event: 'visit' },
  });
  const push = jest.spyOn(require('@/navigation/NavigationService').NavigationService, 'push');
  const slot = app.display('slot');
  await app.send('app_load_complete');
  await app.send('user_join', 'visit', 'user_login');
  expect(push).toHaveBeenCalledTimes(1);
  expect(slot.getShown()).toEqual([]);
});

const day = 24 * 60 * 60 * 1000;
test.each<[string, Partial<MarketingPage>, visitsAtDays: number[], shownAt: number[]]>([
  ['three days apart', { minDaysBetweenDisplay: 3 }, [0, 1, 2.99, 3, 5, 6], [0, 3, 6]],
  ['no limit', { minDaysBetweenDisplay: 0 }, [0, 0.1], [0, 0.1]],
  ['once a launch', { singleDisplayPerSession: true }, [0, 0.1, 9], [0]],
  ['both, from the old stamp', { singleDisplayPerSession: true, minDaysBetweenDisplay: 1 }, [0, 2], [0]],
])('%s', async (_, rules, visits, expected) => {
  const app = launch(
    { page: { screenType: 'slot', event: 'visit', ...rules } },
    { sessionTimeStamp: monday.getTime() - 1000, page_last: monday.getTime() - 10 * day },
  );
  const slot = app.display('slot');
  await app.send('app_load_complete');
  const shownAt: number[] = [];
  for (const at of visits) {
    jest.setSystemTime(monday.getTime() + at * day);
    app.MarketingService.marketingPageHasShown = undefined;
    slot.setContent.mockClear();
    await app.send('visit');
    if (slot.setContent.mock.calls.length) shownAt.push(at);
  }
  expect(shownAt).toEqual(expected);
  if (rules.minDaysBetweenDisplay === 0) {
    expect(app.KeyValue.getItem('page_last')).toBe(monday.getTime() - 10 * day);
  }
});

test('a page is stamped though it is not for this user', async () => {
  const app = launch({
    page: { screenType: 'slot', event: 'visit', audience: ['orvoUser'], minDaysBetweenDisplay: 1 },
  });
  const slot = app.display('slot');
  await app.send('app_load_complete', 'visit');
  app.signIn();
  await app.send('visit');
  expect(slot.getShown()).toEqual([]);
});

test('nonsense in the catalogue costs only itself', async () => {
  const app = launch({
    nothing: null,
    list: ['a'],
    noId: { id: 7 },
    audience: { audience: 'anonymous' as never, screenType: 'slot' },
    required: { requiredEvents: 'visit' as never, screenType: 'x' },
    template: { template: true, screenType: 'slot' },
    circle: { screenType: 'slot', content: [] },
    constructor: { event: 'constructor', screenType: '__proto__', params: [] as never },
    good: { screenType: 'good' },
  });
  const good = app.display('good');
  const slot = app.display('slot');
  await app.send('app_load_complete', 'constructor', '__proto__');
  await app.send('user_login');
  expect(good.getShown()).toEqual(['good', 'good']);
  expect(slot.getShown()).toEqual([]);
  expect(await app.MarketingService.getPageContent('toString')).toBeUndefined();
});
