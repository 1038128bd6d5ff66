import type { Page } from 'playwright-core';
import { APP_URL, openApp, type TestApp } from './browser';
import { restartOffline, waitForApp, watchScreens } from './offline';

const inBend = {
  permissions: ['geolocation'],
  geolocation: { latitude: 44.06, longitude: -121.32 },
};

let app: TestApp;
let page: Page;

beforeAll(async () => {
  app = await openApp({ places: 2000 });
});
afterAll(() => app.close());
beforeEach(async () => {
  page = await app.newPage(inBend);
  page.setDefaultTimeout(20_000);
});
afterEach(async () => {
  await page.context().close();
  await fetch(`${app.backend.listeningOrigin}/__test/faults`, { method: 'DELETE' });
});

// The header has the place's name too, as long as it is transparent unseen.
const heading = (name: string) => page.getByRole('heading', { name, exact: true }).last();
const button = (name: string | RegExp) => page.getByRole('button', { name }).locator('visible=true').last();

const delay = (path: string, delayMs: number) =>
  fetch(`${app.backend.listeningOrigin}/__test/faults`, {
    method: 'POST',
    body: JSON.stringify({ path, delayMs }),
  });

async function getRequests(): Promise<string[]> {
  const log = await (await fetch(`${app.backend.listeningOrigin}/__test/requests`)).json();
  return log.map(({ url }: { url: string }) => url.split('/api/')[1]).filter(Boolean);
}

/** As a tap on a pin or a card would. */
const openPlace = (campgroundId: string, locationType = 'campground') =>
  page.evaluate(
    `quarvel.navigation.navigate('MainCampgroundDetails', ${JSON.stringify({ campgroundId, locationType })})`,
  );

test('from a search to a place, its free nights, and back to the same map', async () => {
  await page.goto(APP_URL);
  await page.getByTestId('select_button_search').click();
  await page.getByPlaceholder('Where to?').fill('Snowbank');
  // The list of results beneath may hold it too.
  await page.getByText('Snowbank Meadow Campground').locator('visible=true').click();
  const card = page.getByTestId('map_card').getByText('Snowbank Meadow Campground');
  await card.click();
  await heading('Snowbank Meadow Campground').waitFor();

  await button('Check Availability').click();
  const nights = page.getByRole('button', { name: /, available$/ });
  await nights.nth(3).click();
  await nights.nth(5).click();
  await page.getByTestId('campgroundAvailabilityDatePickerButton').click();
  await heading('Campsites available').waitFor();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await page.getByTestId('campground_footer').getByText('Available', { exact: true }).waitFor();

  await button('Back').click();
  await card.click({ trial: true });
  expect(app.errors).toEqual([]);
});

test('a station shows what it has, and asks for nothing else', async () => {
  await page.goto(`${APP_URL}/me`);
  await page.getByTestId('meTab').waitFor();
  const before = (await getRequests()).length;
  await openPlace('912', 'water_station');
  await heading('Mill Quarter Water Station').waitFor();
  await page.getByText('$2 - $5.50').first().waitFor();
  await heading('What This Place Offers').waitFor();
  for (const text of ['Reviews', 'Access', 'Add Review', 'Share'])
    expect(await page.getByText(text, { exact: true }).count()).toBe(0);
  const asked = (await getRequests()).slice(before);
  expect(asked.filter((url) => url.includes('912'))).toEqual([
    expect.stringMatching(/^water-stations\/912\?/),
  ]);
});

test('a link alone opens the whole page, and nothing moves while the rest arrives', async () => {
  await Promise.all([delay('media-items', 800), delay('/reviews', 1200), delay('driving-links', 1600)]);
  await page.addInitScript(`
    shifts = [];
    new PerformanceObserver((list) => shifts.push(...list.getEntries().map(({ value }) => value)))
      .observe({ type: 'layout-shift', buffered: true });
  `);
  await page.goto(`${APP_URL}/camping/oregon/kettle-rim-campground`);
  await heading('Kettle Rim Campground').waitFor();
  await page.evaluate('shifts.length = 0');
  await heading('Reviews').scrollIntoViewIfNeeded();
  await page.getByText('25 reviews').last().waitFor();
  await page.waitForTimeout(1500);
  expect(await page.evaluate('shifts.reduce((sum, value) => sum + value, 0)')).toBeLessThan(0.01);
  await button('Back').click();
  await page.getByTestId('searchTab').waitFor();
});

test('a link to a place that is gone says so', async () => {
  await page.goto(`${APP_URL}/camping/999999`);
  await heading('This place isn’t here').waitFor();
});

test('a link by name that was opened without a connection leads to its place when that is back', async () => {
  const waitForScreens = watchScreens(page);
  await page.goto(`${APP_URL}/search`);
  await waitForApp(page);
  await waitForScreens();
  await page.evaluate(() => history.replaceState(null, '', '/camping/oregon/kettle-rim-campground'));
  const reconnect = await restartOffline(page);
  await button('Try again').waitFor();
  await reconnect();
  await heading('Kettle Rim Campground').waitFor();
  await button('Back').click();
  await page.waitForURL(`${APP_URL}/search`);
});

test('what could not be loaded comes with its photos when tried again', async () => {
  await fetch(`${app.backend.listeningOrigin}/__test/faults`, {
    method: 'POST',
    body: JSON.stringify({ path: 'campgrounds/902', status: 500 }),
  });
  await page.goto(`${APP_URL}/me`);
  await page.getByTestId('meTab').waitFor();
  // Whichever section is answered brings the place along, so all of them have to fail.
  const sections = ['media-items', 'active-contest', 'nearby-metro-driving-links', 'permit'];
  const failures = sections.map((path) =>
    page.waitForResponse((answer) => answer.url().includes(`campgrounds/902/${path}`)),
  );
  await openPlace('902');
  await Promise.all(failures);
  await button('Try again').waitFor();
  await fetch(`${app.backend.listeningOrigin}/__test/faults`, { method: 'DELETE' });
  await button('Try again').click();
  await heading('Silver Lantern Retreat').waitFor();
  await page.getByText('View All', { exact: true }).waitFor();
});

test('without a connection a place that was seen before is there at once', async () => {
  await page.goto(`${APP_URL}/camping/904`);
  await heading('Pumice Flat Campground').waitFor();
  await heading('Reviews').waitFor();
  await page.waitForLoadState('networkidle');
  await button('Back').click();
  await page.context().setOffline(true);
  await openPlace('904');
  await heading('Pumice Flat Campground').waitFor();
  await heading('Location').waitFor();
  await page.getByTestId('campground_rating').getByText('12 reviews').waitFor();
  await openPlace('907');
  await page.getByText('It will load when you’re back online').waitFor();
  await page.context().setOffline(false);
  await heading('Kettle Rim Campground').waitFor();
  // The other place lies below, without being seen.
  await button('View All').waitFor();
});
