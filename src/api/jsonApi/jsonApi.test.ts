import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { HttpFailure } from '../httpContext';
import { apiErrorInterceptors, mapError } from './apiErrorInterceptors';
import { normalizeJSONApiResponse } from './normalizeJSONApiResponse';
import { normalizeModels } from './normalizeModels';
import { normalizeSearchResponse } from './normalizeSearchResponse';
import { serializeModels } from './serializeModels';

const normalize = (body: unknown) => normalizeModels(normalizeJSONApiResponse(body));

test('an answer becomes flat models by type and id', () => {
  const resource = (type: string, id: string, attributes: object) => ({ type, id, attributes, links: {} });
  const answer = normalize({
    data: [
      resource('list-items', '2', { 'campground-id': 123, 'operator-id': null, id: 2, note: '' }),
      resource('list-items', '1', { note: 'shade', extra: { 'price-low': [{ 'per-night': 1 }] } }),
    ],
    included: [
      resource('photos', '5', { 'photo-url': 'p', media: null }),
      resource('videos', '6', { 'media-url': 'v', 'video-url': 'other' }),
    ],
    meta: { 'page-count': 3 },
  });
  const lastFetchedAt = expect.any(Number);
  const own = { type: 'listItems', lastFetchedAt };
  const media = { type: 'mediaItems', lastFetchedAt };
  expect(answer).toEqual({
    models: {
      listItems: {
        1: { ...own, id: '1', note: 'shade', extra: { priceLow: [{ perNight: 1 }] } },
        2: { ...own, id: '2', campgroundId: '123', operatorId: null, note: '' },
      },
      mediaItems: {
        5: { ...media, id: '5', photoUrl: 'p', mediaUrl: 'p', media: null },
        6: { ...media, id: '6', videoUrl: 'other', mediaUrl: 'v' },
      },
    },
    meta: { 'page-count': 3 },
  });
});

test.each([
  [{ data: [] }, null],
  [{ data: null, meta: { a: 1 } }, null],
  ['<html>', null],
  [{ error: 'x' }, null],
  [{ errors: [1] }, { errors: [1] }],
])('the answer %j gives %j', (body, result) => {
  expect(normalize(body)).toEqual(result);
});

test('search answers are flattened, and other bodies pass', () => {
  const data = [{ id: '1', type: 'location-search-results', attributes: { id: '2', 'pin-type': 'rv_park' } }];
  expect(normalizeSearchResponse({ data, meta: { 'record-count': 1 } })).toEqual({
    data: [{ id: '2', type: 'locationSearchResults', pinType: 'rv_park' }],
    meta: { recordCount: 1 },
  });
  const geoJson = { type: 'FeatureCollection', features: [{ properties: { pin_type: 'dump' } }] };
  expect(normalizeSearchResponse(geoJson)).toBe(geoJson);
});

const link = (type: string, id: string) => ({ data: { type, id } });

test.each([
  [
    { type: 'listItems', campgroundId: 5, listId: '9', note: 'n' },
    {
      type: 'list-items',
      attributes: { note: 'n' },
      relationships: { campground: link('campgrounds', '5'), list: link('lists', '9') },
    },
  ],
  [
    { type: 'reviews', id: '1', subjectId: '3', subjectType: 'Campground', authorId: null },
    {
      type: 'reviews',
      id: '1',
      attributes: { authorId: null },
      relationships: { subject: link('campgrounds', '3') },
    },
  ],
  [
    { type: 'reviews', subjectId: '3' },
    { type: 'reviews', attributes: {}, relationships: { subject: link('polymorphic', '3') } },
  ],
  [
    { type: 'mediaItems', mediaType: 'Photo', reviewId: '4' },
    { type: 'photos', attributes: { mediaType: 'Photo' }, relationships: { review: link('reviews', '4') } },
  ],
  [
    { type: 'autopopulate-trips', tripId: '4' },
    { type: 'autopopulate-trips', attributes: { tripId: '4' }, relationships: {} },
  ],
  [{}, { type: '', attributes: {}, relationships: {} }],
])('the model %j is sent as %j', (model, data) => {
  expect(serializeModels(model)).toEqual({ data });
});

describe('failures', () => {
  const exception = jest.spyOn(AnalyticsService, 'exception').mockImplementation(() => undefined);
  beforeEach(() => exception.mockClear());

  const failure = (status: number, data: unknown = null, url = 'users/1'): HttpFailure =>
    Object.assign(new Error('Request failed'), {
      isAxiosError: true,
      code: 'ERR_BAD_REQUEST',
      request: {},
      response: { status, data, statusText: 'text', headers: {} },
      config: {
        url,
        method: 'patch',
        baseURL: 'https://api.example/api',
        headers: { Authorization: 'Bearer tell-no-one' },
        data: JSON.stringify({
          data: { attributes: { 'current-password': 'tell-no-one', bio: 'tell-no-one' } },
          user: { reset_password_token: 'tell-no-one', passwordConfirmation: 'tell-no-one' },
          refresh_token: 'tell-no-one',
          assertion: 'tell-no-one',
        }),
      },
    });

  test.each([
    [400, { error: 'invalid_grant' }, 'AuthenticationError'],
    [401, { error: 'invalid_grant' }, 'AuthenticationError'],
    [401, null, 'UnAuthenticatedError'],
    [407, null, 'UnAuthenticatedError'],
    [403, { errors: [{}] }, 'WrongAuthenticationError'],
    [404, null, 'ResourceNotFoundError'],
    [410, null, 'ResourceNotFoundError'],
    [422, { errors: [{ title: 'a' }] }, 'JSONApiError'],
    [500, { errors: [{ title: 'a' }] }, 'JSONApiError'],
    [400, null, 'DeveloperError'],
  ])('status %i with the body %j is a %s', (status, body, name) => {
    expect(mapError(failure(status, body))).toMatchObject({ name, status, requestId: 'unknown' });
  });

  test("a failure of any class brings the server's own words along", () => {
    const explanation = { title: 'Moving', detail: 'Back at noon' };
    const [, fail] = apiErrorInterceptors;
    expect(() => fail(failure(503, { errors: [explanation] }))).toThrow(
      expect.objectContaining({ name: 'DeveloperError', explanation }),
    );
  });

  test.each([
    [{ errors: [{ title: 'a', detail: 'b', x: 1 }, { title: 'c' }] }, 'users', { title: 'a', detail: 'b' }],
    [{ errors: [] }, 'users', { title: 'Unknown error', detail: 'Unknown error occurred' }],
    [
      null,
      'reset-password',
      { title: 'Invalid Token', detail: expect.stringContaining('new password request') },
    ],
  ])('forms get one error of the body %j on %s', (body, path, error) => {
    expect(mapError(failure(400, body, path))).toMatchObject({ errors: [error] });
  });

  test.each([
    [408, 'developer_failed'],
    [429, 'developer_failed'],
    [500, 'server_error'],
    [502, 'bad_gateway_error'],
    [503, 'service_unavailable_error'],
    [504, 'gateway_timeout_error'],
    [507, 'server_error'],
  ])('status %i reports itself as %s, without any secret or personal value', (status, name) => {
    const error = mapError(failure(status, { refresh_token: 'tell-no-one' }, 'users/1?q=tell-no-one&a=1'));
    expect(exception).toHaveBeenCalledTimes(1);
    const [reportName, reported, params] = exception.mock.calls[0];
    expect(reportName).toBe(name);
    expect(params).toMatchObject({
      status,
      method: 'PATCH',
      endpoint: 'https://api.example/api/users/1?q=***&a=1',
      requestPayload: expect.stringContaining('"bio":'),
      requestHeaders: { Authorization: expect.stringMatching(/^Bearer \S+$/) },
    });
    const everything = JSON.stringify([params, error, { ...(reported as object) }]);
    expect(everything).not.toContain('tell-no-one');
  });

  test('a request without an answer was not connected; one never sent is ours to mend', () => {
    expect(mapError(Object.assign(new Error(), { request: {} })).name).toBe('NoConnectionError');
    expect(mapError(new Error('transform'))).toMatchObject({ name: 'DeveloperError', message: 'transform' });
    expect(exception).toHaveBeenCalledWith(
      'developer_failed',
      expect.any(Error),
      expect.objectContaining({ endpoint: 'unknown', method: 'unknown' }),
    );
  });
});
