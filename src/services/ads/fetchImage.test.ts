/*
 * Checks that a failed pixel request is both reported and passed on to the caller.
 */
import { AnalyticsService } from '../analytics/AnalyticsService';
import { fetchImage } from './fetchImage';

test('a failed pixel is reported with its final address, and its caller learns of it', async () => {
  // The frozen clock makes the inserted time predictable.
  jest.useFakeTimers({ now: 1700 });
  const reported = jest.spyOn(AnalyticsService, 'exception').mockImplementation();
  const error = new TypeError('Failed to fetch');
  global.fetch = jest.fn().mockRejectedValue(error);
  const pixel = fetchImage('https://a.test/p?at=[timestamp]&or=[timestamp]', { screenType: 'spot' });
  await expect(pixel).rejects.toBe(error);
  // Only the first placeholder is filled, so the second stays in the address as it was.
  const url = 'https://a.test/p?at=1700&or=[timestamp]';
  expect(reported).toHaveBeenCalledWith('fetch_image_failed', error, { error, url, screenType: 'spot' });
});
