import * as platform from '@/utils/platform';
import { buildLocalPath } from '../models/buildLocalPath';
import {
  DatabaseDownloadTransform,
  MapTransform,
  OrvoSettingsTransform,
  QuarvelMagazineTransform,
  QuarvelModelsTransform,
  RequestsTransform,
  SearchConfigTransform,
  type Transform,
} from './transforms';

const DAY_MS = 24 * 60 * 60 * 1000;
const daysAgo = (days: number) => Date.now() - days * DAY_MS;
const STALE = daysAgo(61);
const FRESH = daysAgo(60);

// biome-ignore lint/suspicious/noExplicitAny: each case knows the shape of its slice.
type AnyTransform = Transform<any>;
const load = (transform: AnyTransform, slice: string, value: object, saved = {}) =>
  transform.out(value, slice, saved);
const save = (transform: AnyTransform, slice: string, value: object) => transform.in(value, slice, {});

describe('database', () => {
  afterEach(() => void jest.restoreAllMocks());
  const status = { status: 'downloading', progress: 0.4, bytesDownloaded: 5 };

  test.each([
    ['finished', { version: '1.6' }, { status: 'ok', progress: 1 }],
    [
      'failed',
      null,
      { status: 'failed', error: { name: 'QuarvelError', message: 'Database download interrupted' } },
    ],
  ])("a download cut off by the end of a phone's app counts as %s", (_outcome, database, expected) => {
    jest.replaceProperty(platform, 'isWeb', false);
    const restored = load(DatabaseDownloadTransform, 'database', {
      database,
      databaseDownloadStatus: status,
    });
    // As it reads after the next restart.
    expect(JSON.parse(JSON.stringify(restored))).toEqual({ database, databaseDownloadStatus: expected });
  });

  test('any other status stays', () => {
    const slice = { database: null, databaseDownloadStatus: { status: 'notDownloaded', progress: 0 } };
    expect(load(DatabaseDownloadTransform, 'database', slice)).toEqual(slice);
  });
});

test('magazine: pages of the older form move under links', () => {
  const page = { content: { html: '<p>' }, path: '/terms' };
  expect(load(QuarvelMagazineTransform, 'magazine', { '/terms': page, articles: {} })).toEqual({
    links: { '/terms': page },
    articles: { recent: [], tips: [] },
  });
});

describe('models', () => {
  test('saves neither fetched campgrounds nor payment secrets, but all that waits to be sent', () => {
    const slice = {
      modelsById: {
        campgrounds: { 1: { id: '1' }, 2: { id: '2', pendingSave: true } },
        drivingLinks: { 1: { id: '1' } },
        reviews: { 1: { id: '1' } },
        reservations: { 1: { id: '1', pendingChargeSecrets: ['secret'] } },
      },
      activeModelIds: { reviews: {} },
      modelMeta: { reviews: { currentPage: 2 } },
    };
    expect(save(QuarvelModelsTransform, 'models', slice)).toEqual({
      modelsById: {
        campgrounds: { 2: { id: '2', pendingSave: true } },
        drivingLinks: {},
        reviews: { 1: { id: '1' } },
        reservations: { 1: { id: '1' } },
      },
      activeModelIds: { reviews: {} },
      modelMeta: {},
    });
    expect(slice.modelsById.reservations[1].pendingChargeSecrets).toEqual(['secret']);
  });

  test('drops what was fetched long ago, never what waits to be sent', () => {
    const reviews = {
      1: { id: '1', lastFetchedAt: STALE },
      2: { id: '2', lastFetchedAt: FRESH },
      3: { id: '3' },
      4: { id: '4', lastFetchedAt: STALE, pendingSave: true },
      client_5: { id: 'client_5', lastFetchedAt: STALE },
      6: null,
    };
    const { modelsById } = load(QuarvelModelsTransform, 'models', { modelsById: { reviews } });
    expect(Object.keys(modelsById.reviews)).toEqual(['2', '3', '4', 'client_5']);
  });

  test("keeps the signed-in user's record, however old", () => {
    const users = { 1: { id: '1', lastFetchedAt: STALE }, 2: { id: '2', lastFetchedAt: STALE } };
    const session = { session: { userId: '1' } };
    const restored = load(QuarvelModelsTransform, 'models', { modelsById: { users } }, { session });
    expect(Object.keys(restored.modelsById.users)).toEqual(['1']);
  });

  test('points waiting files at the current uploads directory', () => {
    const mediaItems = {
      1: { id: '1', mediaUrl: 'file:///old/uploads/a/uploads/b.jpg', path: '/old/uploads/b.jpg' },
      2: { id: '2', mediaUrl: 'https://photos/uploads/c.jpg' },
      3: { id: '3', mediaUrl: 'https://photos/d.jpg', path: '/old/uploads/d.jpg' },
    };
    const { modelsById } = load(QuarvelModelsTransform, 'models', { modelsById: { mediaItems } });
    expect(modelsById.mediaItems).toEqual({
      1: { id: '1', mediaUrl: buildLocalPath('a/uploads/b.jpg'), path: buildLocalPath('b.jpg') },
      2: mediaItems[2],
      3: { id: '3', mediaUrl: 'https://photos/d.jpg', path: buildLocalPath('d.jpg') },
    });
  });
});

test('orvo: an older copy gets the tour state it lacks', () => {
  expect(load(OrvoSettingsTransform, 'orvo', { savedVehicleId: '1' })).toEqual({
    savedVehicleId: '1',
    mapLayersTourState: 'NOT_VIEWED',
  });
});

test('map: cameras are not restored', () => {
  expect(load(MapTransform, 'map', { search_tab: { zoomLevel: 3 } })).toEqual({});
});

describe('requests', () => {
  const resolved = { state: 'resolved', date: new Date(FRESH).toUTCString() };

  test.each([
    ['campgrounds/12', resolved, false],
    ['campgrounds/12/reviews', resolved, true],
    ['campgrounds', resolved, true],
    ['driving-links/1/2', resolved, false],
    ['collections?page=1', resolved, false],
    ['users/1/reviews?include=subject', resolved, false],
    ['lists/1/list-items?include=campground', resolved, false],
    ['lists/1/list-items?include=user', resolved, true],
    ['users/1', { state: 'resolved', date: new Date(STALE).toUTCString() }, false],
    ['users/1', { state: 'resolved' }, true],
    ['users/1', { state: 'rejected', date: new Date(STALE).toUTCString() }, true],
    ['users/1', { state: 'offlineCache' }, true],
    ['users/1', null, true],
    // Nothing is in flight after a start.
    ['users/1/reviews?page[number]=2', { state: 'inFlight' }, false],
  ])('GET %s %j stays: %s', (key, record, stays) => {
    const restored = load(RequestsTransform, 'requests', {
      GET: { [key]: record },
      POST: { users: record },
    });
    expect(restored).toEqual({
      GET: stays ? { [key]: record } : {},
      POST: {},
      PATCH: {},
      PUT: {},
      DELETE: {},
    });
  });
});

test('searchConfig: recent searches survive, applied ones do not', () => {
  const slice = { recentSearches: [1], nearbyCampgrounds: { tent: [] }, appliedSearch: { search_tab: {} } };
  const saved = save(SearchConfigTransform, 'searchConfig', slice);
  expect(saved.nearbyCampgrounds).toEqual({});
  expect(load(SearchConfigTransform, 'searchConfig', saved)).toEqual({
    recentSearches: [1],
    nearbyCampgrounds: {},
    appliedSearch: {},
    driveTime: {},
    searchCount: 0,
  });
});
