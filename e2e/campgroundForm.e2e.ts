import type { Page } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';
import { APP_URL, openApp, type TestApp } from './browser';
import { logIn } from './logIn';
import { waitForApp } from './offline';
import { waitForView } from './waitForView';

declare const quarvel: TestDoor;

jest.setTimeout(120_000);

let app: TestApp;
let page: Page;

beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());
beforeEach(async () => {
  await send('/__test/reset');
  const geolocation = { latitude: 44.06, longitude: -121.31 };
  page = await app.newPage({ geolocation, permissions: ['geolocation'] });
  page.setDefaultTimeout(30_000);
  await page.goto(APP_URL);
  await waitForApp(page);
});
afterEach(async () => {
  await page.context().close();
  expect(app.errors).toEqual([]);
});

const send = (path: string, body: object = {}) =>
  fetch(app.backend.listeningOrigin + path, { method: 'POST', body: JSON.stringify(body) });

/** Screens beneath stay in the page, and controls take two quick presses for one. */
const shown = (text: string) => page.getByText(text, { exact: true }).locator('visible=true').last();
async function press(text: string) {
  await shown(text).click();
  await page.waitForTimeout(300);
}

const openFlow = () =>
  page.evaluate(() => quarvel.navigation.navigate('CampgroundForm', { screen: 'SelectCampgroundCategory' }));

/** From the choice of a category to the form with its sections. */
async function begin(category: string, name: string) {
  await page.getByTestId(category).click();
  await page.getByLabel('Campground Name').fill(name);
  await press('Use My Current Location');
  await shown('Edit Location').waitFor();
  await press('Continue');
  await shown('Add Campground').waitFor();
}

/** Fills a section in its sheet. */
async function edit(button: string, fill: () => Promise<void>) {
  await press(button);
  await shown('Done').waitFor();
  await fill();
  await press('Done');
  await shown('Done').waitFor({ state: 'detached' });
}

/** The bodies of all writes of campgrounds from now on. */
function watchWrites() {
  const writes: { method: string; attributes: object; relationships: object }[] = [];
  page.on('request', (request) => {
    if (!/\/api\/campgrounds(\/\w+)?$/.test(request.url()) || request.method() === 'GET') return;
    const { attributes, relationships } = request.postDataJSON().data;
    writes.push({ method: request.method(), attributes, relationships });
  });
  return writes;
}

test('every section of an established campground, sent once the server takes it', async () => {
  await logIn(page);
  await openFlow();
  await begin('established', 'Pine Flat');

  await edit('Add General', async () => {
    await page.getByLabel('Campground Description').fill('Under old pines');
    await page.getByLabel('Campsite Count').fill('07');
    // On a turned phone the sheet shows one field at a time.
    await page.setViewportSize({ width: 844, height: 390 });
    await page.getByRole('switch').locator('visible=true').scrollIntoViewIfNeeded();
    await press('Done');
    await waitForView(shown('Campsite count is not a number'));
    await page.setViewportSize({ width: 390, height: 844 });
    await page.getByLabel('Campsite Count').fill('12');
  });
  await edit('Add Contact Information', async () => {
    await page.getByLabel('Website').fill('https://pineflat.example.com');
    await page.getByLabel('Information Phone Number').fill('5415550100');
  });
  await edit('Add Operator', () => press('Big Basin Resorts'));
  await edit('Add Pricing', async () => undefined);
  await edit('Add Season Open & Close', () => page.getByRole('switch').locator('visible=true').click());
  await edit('Add Check In & Check Out', async () => undefined);
  await edit('Add Access', async () => {
    await press('Drive In');
    await press('Hike In');
    await press('Done');
    await shown('A campground cannot be both Drive In and Hike In').waitFor();
    await press('Got It');
    await press('Hike In');
  });
  await edit('Add Accommodations', () => press('Tent'));
  await edit('Add Amenities', async () => {
    await page.getByTestId('bottom_sheet_toggle').click();
    const answer = (question: string, choice: string) =>
      page.getByRole('radiogroup', { name: question }).getByTestId(`radio_button_${choice}`).click();
    await answer('Is there drinking water?', 'Yes');
    await answer('Are there showers?', 'No');
  });
  // Closed without "Done", a sheet changes nothing.
  await press('Edit General');
  await page.getByLabel('Campsite Count').fill('99');
  await page.getByRole('button', { name: 'Close' }).locator('visible=true').last().click();
  await shown('Done').waitFor({ state: 'detached' });
  await shown('12').waitFor();

  await send('/__test/faults', { path: '/campgrounds$', method: 'POST', status: 500, times: 1 });
  const writes = watchWrites();
  await press('Add Campground');
  await shown('Something went wrong on our side. Please try again in a moment.').waitFor();
  await press('Add Campground');
  await shown('Pine Flat successfully added.').waitFor();
  expect(writes).toHaveLength(2);
  expect(writes[1]).toMatchObject({
    method: 'POST',
    attributes: {
      category: 'established',
      name: 'Pine Flat',
      latitude: 44.06,
      longitude: -121.31,
      description: 'Under old pines',
      'campsite-count': '12',
      'price-low': 8,
      'price-high': 50,
      season: true,
      'access-drive': true,
      'access-hike': false,
      'accommodation-tent': true,
      'drinking-water': true,
      showers: false,
      toilets: null,
    },
    relationships: { operator: { data: { type: 'operators' } } },
  });

  await press('View Campground Details');
  await shown('Be the first to review!').waitFor();
  await page.goBack();
  await shown('Filters').waitFor();
});

test('what is saved twice without a connection becomes one campground', async () => {
  await logIn(page);
  await openFlow();
  await begin('dispersed', 'Far Meadow');
  const writes = watchWrites();
  await page.context().setOffline(true);
  await page.waitForFunction(() => !quarvel.store.getState().network.status.isInternetReachable);
  await press('Add Campground');
  const kept = shown('What you entered is kept on your phone and will be sent when you are back online.');
  await kept.waitFor();
  await edit('Add General', () => page.getByLabel('Campsite Count').fill('3'));
  await kept.waitFor({ state: 'detached' });
  await press('Add Campground');
  await kept.waitFor();
  expect(writes).toEqual([]);

  await page.context().setOffline(false);
  await shown('What you entered has been sent.').waitFor();
  expect(writes).toMatchObject([
    { method: 'POST', attributes: { name: 'Far Meadow', 'campsite-count': '3' } },
  ]);
});

test('who is signed out signs in first', async () => {
  await openFlow();
  await page.getByTestId('sign-in').click();
  await page.getByTestId('usernameField').fill('camper@quarvel.test');
  await page.getByTestId('passwordField').fill('campfire');
  await page.getByTestId('signInButton').click();
  await page.getByTestId('parking').waitFor();
});
