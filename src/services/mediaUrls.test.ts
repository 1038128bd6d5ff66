import { buildSettings } from '@/utils/buildSettings';
import { fullMediaUrl, offlineMediaUrl, previewMediaUrl } from './mediaUrls';
import { googleMapsTripUrl } from './urls';

jest.mock('@/utils/platform', () => ({ isIos: true, isAndroid: false, isWeb: false, os: 'iOS' }));
buildSettings.FASTLY_PHOTOS = 'https://photos.test';

const size = { width: 320, height: 180.5 };

test('photos of the CDN are asked for in the size and format that fit', () => {
  expect(fullMediaUrl('https://photos.test/a.PNG', size)).toBe(
    'https://photos.test/a.PNG?format=png&fit=bounds&quality=80&width=320&height=180.5&fit=cover&dpr=1',
  );
  expect(previewMediaUrl('https://old-host.imgix.net/a.jpg', size)).toBe(
    'https://photos.test/a.jpg?format=jpeg&fit=bounds&width=320&height=180.5&optimize=high&fit=cover&dpr=1&quality=35',
  );
  expect(offlineMediaUrl('https://photos.test/a.jpg?ixlib=1')).toBe(
    'https://photos.test/a.jpg?ixlib=1&format=jpeg&fit=bounds&dpr=1&quality=35',
  );
});

test.each(['', 'https://elsewhere.test/a.jpg', 'file:///a.jpg'])('"%s" is left as it is', (url) => {
  expect(fullMediaUrl(url, size)).toBe(url);
});

test('a trip opens in the Google Maps app', () => {
  expect(googleMapsTripUrl([])).toMatch(/&saddr=&daddr=$/);
  const points = [1, 2, 3, 4].map((latitude) => ({ latitude, longitude: -1 }));
  expect(googleMapsTripUrl(points)).toMatch(/&saddr=1,-1&daddr=2,-1\+to:3,-1\+to:4,-1$/);
});
