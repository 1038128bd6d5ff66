import type { Page } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';
import { APP_URL, openApp, type TestApp } from './browser';
import { logIn } from './logIn';

declare const quarvel: TestDoor;

jest.setTimeout(180_000);

let app: TestApp;
beforeAll(async () => {
  app = await openApp({ places: 400 });
});
afterAll(() => app.close());

const besideBend = { permissions: ['geolocation'], geolocation: { latitude: 44.05, longitude: -121.3 } };

interface Logged {
  method: string;
  url: string;
  status: number;
}
const getWrites = async (path: string) => {
  const log: Logged[] = await (await fetch(`${app.backend.listeningOrigin}/__test/requests`)).json();
  return log.filter(({ method, url }) => method !== 'GET' && url.includes(path)).map(({ status }) => status);
};

/** Screens beneath stay in the page. */
const shown = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).locator('visible=true').last();

async function suggestAnEdit(campgroundId: string, way: string) {
  const page = await app.newPage(besideBend);
  await page.goto(`${APP_URL}/camping/${campgroundId}`);
  await page.getByTestId('add_review').waitFor();
  await logIn(page);
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await shown(page, way).click();
  await shown(page, 'Continue').click();
  return page;
}

test('an edit that the server refuses stays as it was typed, and is sent again', async () => {
  const page = await suggestAnEdit('904', 'Edit Details');
  const name = page.getByLabel('Property Name');
  await name.fill('Pumice Flats');
  await page.getByTestId('edit_season_start_month').click();
  await shown(page, 'June').click();
  await page.getByTestId('edit_season_start_month').getByText('June').waitFor();
  await fetch(`${app.backend.listeningOrigin}/__test/faults`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ path: '/campgrounds/904', method: 'PATCH', status: 422, times: 1 }),
  });

  await shown(page, 'Save').click();
  await page.getByText('A test asked for status 422.').waitFor();
  expect(await name.inputValue()).toBe('Pumice Flats');
  await shown(page, 'Save').click();
  await page.getByText('Thank you for editing Pumice Flats!').waitFor();
  expect(await getWrites('/campgrounds/904')).toEqual([422, 200]);
  const { data } = await (await fetch(`${app.backend.listeningOrigin}/api/campgrounds/904`)).json();
  expect([data.attributes.name, data.attributes['season-start']]).toEqual(['Pumice Flats', '--06-01']);
  expect(app.errors).toEqual([]);
});

test('a report without a connection keeps its text, and is thanked for when it has arrived', async () => {
  const page = await suggestAnEdit('906', 'Report for Removal');
  // Without a reason there is nothing to thank for.
  expect(await shown(page, 'None').count()).toBe(0);
  expect(await page.getByRole('button', { name: 'Save' }).last().isDisabled()).toBe(true);
  await shown(page, 'Other').click();
  const comment = page.getByPlaceholder('What should we know?');
  await comment.fill('Burnt down in August');
  await page.context().setOffline(true);
  await page.waitForFunction(() => !quarvel.store.getState().network.status.isInternetReachable);
  await shown(page, 'Save').click();
  await page.getByText('Your report wasn’t sent. You’re offline.').waitFor();
  expect(await comment.inputValue()).toBe('Burnt down in August');
  expect(await getWrites('/flags')).toEqual([]);

  await page.context().setOffline(false);
  await page.waitForFunction(() => quarvel.store.getState().network.status.isInternetReachable);
  await shown(page, 'Save').click();
  await page.getByText(/^Thank you for reporting/).waitFor();
  expect(await getWrites('/flags')).toEqual([201]);
});

test('whose session ends under an edit signs in, and the edit is saved', async () => {
  const page = await suggestAnEdit('905', 'Edit Details');
  await page.getByLabel('Property Name').fill('Snowbank');
  await fetch(`${app.backend.listeningOrigin}/__test/token-expiry`, { method: 'POST' });
  await page.route('**/oauth/token', (route) => route.fulfill({ status: 401 }), { times: 1 });
  await shown(page, 'Save').click();
  await shown(page, 'Sign In').click();
  await page.getByTestId('usernameField').fill('camper@quarvel.test');
  await page.getByTestId('passwordField').fill('campfire');
  await page.getByTestId('signInButton').click();
  await page.getByText('Thank you for editing Snowbank!').waitFor();
  expect(await getWrites('/campgrounds/905')).toEqual([401, 200]);
});
