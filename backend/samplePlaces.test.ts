/** @jest-environment node */
import type { FastifyInstance } from 'fastify';
import { createServer } from './server';
import { type Client, createClient, document } from './testClient';

let app: FastifyInstance;
let call: Client;

beforeAll(async () => {
  app = await createServer({ places: 600, now: new Date('2026-05-04T12:00:00Z') });
  call = createClient(await app.listen({ port: 0 }));
});
afterAll(() => app.close());

const get = async (path: string) => (await call('GET', path)).body;
const attributesOf = async (path: string) => (await get(path)).data.attributes;

test.each([
  ['campgrounds/901', { slug: 'juniper-bend-camp', 'booking-method': 'instant', partner: 'premium' }],
  [
    'campgrounds/902',
    { 'booking-method': 'request', partner: 'standard', claimed: true, 'general-location': true },
  ],
  ['campgrounds/903', { 'operator-id': '45', bookable: false }],
  ['campgrounds/904', { 'first-come-first-serve': true, 'blocked-dates': null, free: true }],
  ['campgrounds/905', { 'season-start': '--06-15', 'season-end': '--10-01' }],
  ['campgrounds/906', { 'administrative-area': 'Three Pines State Park', 'eligible-for-scanning': false }],
  ['campgrounds/907', { 'administrative-area': 'Crater Lake National Park', 'eligible-for-scanning': true }],
  ['campgrounds/908', { 'reviews-count': 300, 'photo-url': expect.stringContaining('/photos/') }],
  ['campgrounds/909', { category: 'dispersed', 'permit-required': true }],
  ['campgrounds/910', { 'reviews-count': 0, 'photos-count': 0, 'photo-url': null, 'access-types': [] }],
  ['campgrounds/911', { category: 'overnight_parking' }],
  ['water-stations/912', { 'price-low': '2.00', 'price-high': '5.50', 'photos-count': 3 }],
  ['dump-stations/913', { 'registered-price': '10.00', 'unregistered-price': '15.00' }],
])('%s shows what it is there for', async (path, expected) => {
  expect(await attributesOf(path)).toMatchObject(expected);
});

test('what surrounds a place is there: alerts, permit, signal, sponsors, contest, detours, drive times', async () => {
  const { included } = await get('campgrounds/905?include=alerts,administrative-area');
  expect(included.map(({ type }: { type: string }) => type).sort()).toEqual([
    'administrative-areas',
    ...Array(4).fill('alerts'),
  ]);
  expect(await attributesOf('campgrounds/909/permit')).toMatchObject({ url: expect.any(String) });
  expect((await get('campgrounds/904/permit')).data).toBeNull();

  const signal = await get('campground-network-connectivities?filter[campground-id]=908');
  expect(signal.data.map(({ id }: { id: string }) => id)).toEqual(['908-tmobile', '908-verizon', '908-att']);
  const groups = 'group-name=road_trips, road_trip_segments,np_guides,masthead';
  const [sponsor] = (await get(`collections?${groups}&filter[campground-id]=907`)).data;
  expect(sponsor.attributes).toMatchObject({
    'group-name': 'np_guides',
    properties: { pageSlug: 'crater-lake' },
  });
  expect(await attributesOf('campgrounds/908/active-contest')).toMatchObject({ name: 'Pacific' });

  const detours = await get('driving-links?filter[origin-id]=908&filter[role]=detours&include=destination');
  expect([detours.data.length, detours.included.length]).toEqual([3, 3]);
  const drives = await get('campgrounds/908/nearby-metro-driving-links?include=origin,destination');
  expect(drives.included).toContainEqual(expect.objectContaining({ type: 'places' }));
});

test('the number of open kinds of site follows the nights', async () => {
  const count = async (start: string, end: string) => {
    const range = `filter[available_range][start]=${start}&filter[available_range][end]=${end}`;
    const path = `campground-accommodations?filter[campgroundId]=908&${range}&page[size]=1&page[number]=1`;
    return (await get(path)).meta['record-count'];
  };
  // A Monday to a Thursday, and the same up to Saturday.
  expect([await count('2026-06-08', '2026-06-11'), await count('2026-06-08', '2026-06-13')]).toEqual([4, 0]);
});

test('five hundred photos and videos come page by page, and a video names its player', async () => {
  const items: { id: string; attributes: Record<string, unknown> }[] = [];
  for (let page = 1; page <= 20; page += 1) {
    const { data } = await get(`campgrounds/908/media-items?page[size]=25&page[number]=${page}`);
    items.push(...data);
  }
  expect(new Set(items.map(({ id }) => id)).size).toBe(500);
  const videos = items.filter(({ attributes }) => attributes['media-type'] === 'Video');
  expect(videos.length).toBeGreaterThan(0);
  for (const { attributes } of videos) {
    expect(attributes.media).toEqual({ id: expect.stringMatching(/^[\w-]{11}$/) });
    expect(attributes['media-url']).toContain('youtube');
  }
});

test('the reviews of a remote place are written when it is first looked at, as the search has told', async () => {
  const rows = (await get('locations/search-results?page[size]=1000')).data;
  const remote = rows.find(
    ({ attributes }: { attributes: Record<string, number> }) =>
      (attributes['location-id'] as number) > 1000 + 600 && (attributes['reviews-count'] as number) > 2,
  ).attributes;
  const id = remote['location-id'];
  await call.signIn('camper@quarvel.test');
  const review = document(
    'reviews',
    { rating: 5, title: 'Quiet', body: 'Very.', month: '03' },
    { subject: String(id) },
  );
  await call('POST', 'reviews', review);
  const { data, meta } = await get(`campgrounds/${id}/reviews?sort=-created_at`);
  expect(meta['record-count']).toBe(remote['reviews-count'] + 1);
  const place = await attributesOf(`campgrounds/${id}`);
  expect(place['photos-count']).toBe(remote['photos-count']);
  expect(data[0].attributes).toMatchObject({ title: 'Quiet', month: 3 });
});
