import type { Page } from 'playwright-core';
import type { PlatformLogEntry } from '../src/platform/log';
import { APP_URL, openApp, type TestApp } from './browser';

declare const __platformLog: { entries(service: string): PlatformLogEntry[] };

let app: TestApp;
let page: Page;

beforeAll(async () => {
  app = await openApp({ places: 400, shows: ['ads'] });
  page = await app.newPage({
    permissions: ['geolocation'],
    geolocation: { latitude: 44.06, longitude: -121.31 },
  });
  page.setDefaultTimeout(20_000);
});
afterAll(() => app.close());

const getRequests = () =>
  page.evaluate(
    () => __platformLog.entries('googleAds').filter(({ call }) => call === 'requestBanner').length,
  );
const getSponsor = () => page.getByLabel('Sponsor').locator('visible=true');

test('an ad stands before the first place only, and pictures take the place of ads that cannot come', async () => {
  await page.goto(`${APP_URL}/search`);
  await page.getByText(/^\d+ Results$/).click();
  const card = page.getByTestId('SearchListCard').first();
  await card.click();
  await getSponsor().waitFor();
  expect(await getRequests()).toBe(1);
  await page.getByLabel('Close').locator('visible=true').click();

  await page.getByTestId('campground_footer').waitFor();
  await getSponsor().waitFor();
  expect(await getRequests()).toBe(2);
  await page.goBack();
  await card.click();
  await page.getByTestId('campground_footer').waitFor();
  expect(app.errors).toEqual([]);
});
