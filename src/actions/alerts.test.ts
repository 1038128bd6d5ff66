import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { createTestStore, session, setReachable, type TestStore } from '@/actions/testing/createTestStore';
import { quarvelAlertsInstance, quarvelModelInstance } from '@/api/clients';
import { updateAvailabilityScans } from '@/screens/alerts/quarvelAlertsSlice';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { setSession } from '@/store/session/sessionSlice';
import {
  createAvailabilityScanRecord,
  createScanOnce,
  getAvailabilityScanRecords,
  getQuarvelAlertPlans,
  type UnansweredScan,
  updateAvailabilityScanRecord,
} from './alerts';

type Reply = { status?: number; body?: unknown; headers?: Record<string, string>; before?(): void };

const campground = (id: string, name = 'Otter Lake') => ({ id, type: 'campgrounds', attributes: { name } });
const scan = (id: string) => ({
  id,
  type: 'orvo-availability-scans',
  attributes: { 'start-date': '2027-07-04' },
});
const stored = { data: [{ id: 'old', type: 'orvo-availability-scans', attributes: {} }], included: [] };

let store: TestStore;
let requests: InternalAxiosRequestConfig[];
let replies: Reply[];

beforeEach(() => {
  requests = [];
  replies = [];
  const adapter = async (config: InternalAxiosRequestConfig): Promise<AxiosResponse> => {
    requests.push(config);
    const { status = 200, body, headers = {}, before } = replies.shift() ?? {};
    before?.();
    const data = body === undefined ? '' : JSON.stringify(body);
    const response = { data, status, statusText: '', headers, config, request: {} };
    if (config.validateStatus?.(status)) return response;
    throw new AxiosError(`Request failed with status code ${status}`, 'ERR', config, {}, response);
  };
  quarvelAlertsInstance.defaults.adapter = adapter;
  quarvelModelInstance.defaults.adapter = adapter;
  store = createTestStore();
  setReachable(store, true);
  store.dispatch(updateAvailabilityScans(stored));
});
afterEach(() => jest.restoreAllMocks());

const getStored = () => store.getState().quarvelAlerts.availabilityScans;

test('the alerts of all pages are stored at once, and each campground once', async () => {
  const next = 'https://api.example.com/v3/availability-scans?page%5Bnumber%5D=2&include=campgrounds';
  replies = [
    { body: { data: [scan('1')], included: [campground('7')], links: { next } } },
    { body: { data: [scan('2')], included: [campground('7', 'Again'), campground('8')], links: {} } },
  ];
  await store.dispatch(getAvailabilityScanRecords());
  expect(getStored().data?.map(({ id, attributes }) => [id, attributes.startDate])).toEqual([
    ['1', '2027-07-04'],
    ['2', '2027-07-04'],
  ]);
  expect(getStored().included?.map(({ attributes }) => attributes.name)).toEqual([
    'Otter Lake',
    'Otter Lake',
  ]);
  expect(requests[0].url).toContain('filter%5Buser-id%5D=1&time=');
  expect(requests[1].url).toBe('availability-scans?page%5Bnumber%5D=2&include=campgrounds');
});

const page = { body: { data: [scan('1')], links: { next: 'https://a.com/availability-scans?page=2' } } };
test.each<[string, Reply[]]>([
  ['a warning on the second page', [page, { body: { data: [], meta: { warnings: 'Too many' } } }]],
  ['a failure on the second page', [page, { status: 500 }]],
  ['an answer without a body', [{ status: 304 }]],
  [
    'another user who has signed in meanwhile',
    [{ body: { data: [scan('1')] }, before: () => store.dispatch(setSession({ ...session, userId: '2' })) }],
  ],
])('what is stored outlives %s', async (_, given) => {
  replies = given;
  await store.dispatch(getAvailabilityScanRecords());
  expect(getStored()).toEqual(stored);
});

test('no alert at all empties the list; plans without an answer stay', async () => {
  replies = [{ body: { data: [], included: [] } }, { status: 304 }];
  await store.dispatch(getAvailabilityScanRecords());
  await store.dispatch(getQuarvelAlertPlans());
  expect(getStored()).toEqual({ data: [], included: [] });
  expect(store.getState().quarvelAlerts.quarvelAlertPlans).toEqual([]);
});

test('a refused alert tells why, and its report holds neither phone number nor token', async () => {
  const report = jest.spyOn(AnalyticsService, 'exception').mockImplementation();
  store.dispatch(setSession({ ...session, authToken: 'token-of-ann' }));
  replies = [
    { status: 422, body: { errors: [{ title: 'Phone' }] }, headers: { 'x-request-id': 'r1' } },
    { body: { data: scan('3'), meta: { warnings: 'Not quite' } } },
  ];
  const create = () => store.dispatch(createAvailabilityScanRecord({ phone: '5415550123' }, {}));
  await expect(create()).rejects.toEqual([{ title: 'Phone' }]);
  await expect(create()).rejects.toBeUndefined();

  const [[, error, params]] = report.mock.calls;
  expect(error).toMatchObject({ message: expect.stringContaining('422'), status: 422, requestId: 'r1' });
  const told = JSON.stringify([Object.entries(error as object), (error as Error).stack, params]);
  expect(told).not.toMatch(/5415550123|token-of-ann/);
  expect(JSON.stringify(store.getState().requests)).not.toContain('5415550123');
});

test('an alert is made under nobody else who signs in while the first alerts are still loading', async () => {
  store.dispatch(updateAvailabilityScans({}));
  replies = [{ before: () => store.dispatch(setSession({ ...session, userId: '2' })) }];
  const creating = store.dispatch(createScanOnce({ attributes: {}, relationships: {} }, 'plan'));
  expect(await creating).toMatchObject({ isCreated: false });
  expect(requests.map(({ method }) => method)).toEqual(['get']);
});

test('an alert whose answer got lost can be refused at the next try, and is still made once', async () => {
  const request = { attributes: { startDate: '2027-07-04' }, relationships: {} };
  const create = (unanswered?: UnansweredScan) => store.dispatch(createScanOnce(request, 'plan', unanswered));
  replies = [{ status: 503 }];
  const lost = await create();
  expect(lost).toMatchObject({ isCreated: false, isRefused: false });
  replies = [{ body: { data: [scan('3')] } }, { status: 422, body: { errors: [{ title: 'Phone' }] } }];
  const refused = await create(lost.unanswered);
  expect(refused).toMatchObject({ isCreated: false, isRefused: true });
  replies = [{ body: { data: scan('3') } }];
  expect(await create(refused.unanswered)).toMatchObject({ isCreated: true });
  expect(requests.filter(({ method }) => method === 'post')).toHaveLength(1);
});

test('an alert that is answered with warnings is refused, and made once should the server have it', async () => {
  const request = { attributes: { startDate: '2027-07-04' }, relationships: {} };
  const warned = { body: { data: scan('3'), meta: { warnings: 'Not quite' } } };
  const tries: [Reply[], string][] = [
    [[warned], 'refused'],
    [[{ status: 503 }], 'unknown'],
    [[{ body: { data: [scan('3')] } }, warned], 'refused'],
    [[{ body: { data: scan('3') } }], 'created'],
  ];
  let unanswered: UnansweredScan | undefined;
  for (const [given, expected] of tries) {
    replies = given;
    const result = await store.dispatch(createScanOnce(request, 'plan', unanswered));
    expect(result.isRefused ? 'refused' : result.isCreated ? 'created' : 'unknown').toBe(expected);
    unanswered = result.unanswered;
  }
  expect(requests.filter(({ method }) => method === 'post')).toHaveLength(1);
});

test('a change is sent alone; alerts and quota are fetched anew only after it was taken', async () => {
  const pause = updateAvailabilityScanRecord({
    id: '42',
    type: 'single-availability-scans',
    attributes: { active: false },
  });
  replies = [{ status: 422, body: { errors: [] } }];
  expect(await store.dispatch(pause)).toBeInstanceOf(Error);
  expect(requests).toHaveLength(1);
  expect(JSON.parse(requests[0].data)).toEqual({
    data: { type: 'single-availability-scans', id: '42', attributes: { active: false } },
  });

  replies = [{ body: { data: scan('42') } }, { body: { data: [scan('42')] } }];
  expect(await store.dispatch(pause)).toMatchObject({ id: '42' });
  expect(requests.slice(1).map(({ method, url }) => `${method} ${url?.split('?')[0]}`)).toEqual([
    'patch single-availability-scans/42',
    'get availability-scans',
    'get users/1',
  ]);
  expect(getStored().data).toHaveLength(1);
});
