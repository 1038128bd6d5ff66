import type { Page } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';
import { APP_URL, openApp, type TestApp } from './browser';

declare const quarvel: TestDoor;

let app: TestApp;
let page: Page;

beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

beforeEach(async () => {
  await send('/__test/reset');
  page = await app.newPage({
    permissions: ['geolocation'],
    geolocation: { latitude: 44.06, longitude: -121.31 },
  });
  page.setDefaultTimeout(25_000);
});
afterEach(async () => {
  await page.context().close();
  expect(app.errors).toEqual([]);
});

const send = (path: string, body: object = {}) =>
  fetch(app.backend.listeningOrigin + path, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
const setFault = (fault: object) => send('/__test/faults', fault);

const heading = (name: string) => page.getByRole('heading', { name });

async function signIn(email: string) {
  await page.getByTestId('sign-in').click();
  await fillSignIn(email);
}

async function fillSignIn(email: string) {
  await page.getByTestId('usernameField').fill(email);
  await page.getByTestId('passwordField').fill('campfire');
  await page.getByTestId('signInButton').click();
}

async function join() {
  await page.getByTestId('join_with_email').click();
  await page.getByPlaceholder('First and Last Name').fill('Ada Alder');
  await page.getByPlaceholder('Email').fill('ada@quarvel.test');
  await page.getByPlaceholder('Password').fill('campfire');
  await page.getByTestId('joinButton').click();
}

async function chooseCamperTypes() {
  await page.getByText('Now help us personalize').waitFor();
  await page.getByText('Continue', { exact: true }).click();
  await page.getByTestId('checkbox_rv').click();
  await page.getByTestId('checkbox_tent').click();
  await page.getByTestId('camper_type_submit').click();
}

async function tapAddLocation() {
  await page.getByTestId('add_tab_item').click();
  await page.getByText('Add a Location').click();
}

test('a guarded action goes on by itself after sign-in, and the sign-in ending late does not undo it', async () => {
  await page.goto(`${APP_URL}/me`);
  await tapAddLocation();
  await heading('To keep exploring, sign in or join for free').waitFor();
  await setFault({ path: '/users/', method: 'GET', delayMs: 700 });
  await signIn('camper@quarvel.test');
  await heading('Choose a Location').waitFor();
  await page.waitForTimeout(2000);
  expect(await heading('Choose a Location').isVisible()).toBe(true);
  await page.goBack();
  await page.getByTestId('searchTab').waitFor();
  expect(await page.getByTestId('join_with_email').count()).toBe(0);
});

test('who joins at a guarded action says how they camp before it goes on', async () => {
  await page.goto(`${APP_URL}/me`);
  await tapAddLocation();
  await join();
  await page.getByText('Now help us personalize').waitFor();
  await setFault({ path: '/users/', method: 'PATCH', status: 503, times: 1 });
  await chooseCamperTypes();
  // Nothing is stored yet, so the question stays for another try.
  await page.getByText('Something went wrong on our side.').waitFor();
  expect(await heading('How do you like to camp?').isVisible()).toBe(true);
  const [sent] = await Promise.all([
    page.waitForRequest((request) => request.method() === 'PATCH'),
    page.getByTestId('camper_type_submit').click(),
  ]);
  expect(sent.postDataJSON().data.attributes['camper-type']).toEqual(['rv', 'tent']);
  await heading('Choose a Location').waitFor();
  await page.goBack();
  await page.getByTestId('searchTab').waitFor();
  expect(await heading('How do you like to camp?').count()).toBe(0);
});

test('an action abandoned at sign-in does not come back with a later sign-in', async () => {
  await page.goto(`${APP_URL}/me`);
  await tapAddLocation();
  await heading('To keep exploring, sign in or join for free').waitFor();
  await page.goBack();
  await page.getByTestId('sign_in').click();
  await fillSignIn('camper@quarvel.test');
  await page.getByTestId('profileAccountTab').waitFor();
  await page.waitForTimeout(1000);
  expect(await heading('Choose a Location').count()).toBe(0);
});

test('the way back from where a sign-in has led does not end at its form', async () => {
  await page.goto(`${APP_URL}/me`);
  await page.getByTestId('meTab').waitFor();
  const redirectParams = { type: 'flag', flag: 'showSearchFiltersScreen' } as const;
  await page.evaluate((params) => quarvel.navigation.navigate('AuthActions', { screen: 'SignIn', params }), {
    redirectParams,
  });
  await page.getByTestId('usernameField').fill('camper@quarvel.test');
  await page.getByTestId('passwordField').fill('campfire');
  await page.getByTestId('signInButton').click();
  await heading('Filters').waitFor();
  await page.goBack();
  await page.getByTestId('profileAccountTab').waitFor();
  expect(await page.getByTestId('usernameField').count()).toBe(0);
});

test('a guarded screen shows once a user who has just joined elsewhere has said how they camp', async () => {
  const attributes = { 'full-name': 'Noa Elm', email: 'noa@quarvel.test', password: 'campfire' };
  await send('/api/users', { data: { type: 'users', attributes } });
  await page.goto(APP_URL);
  await page.getByTestId('add_tab_item').click();
  await page.getByText('Write a Review').click();
  await page.getByPlaceholder('Search').fill('lake');
  await page.getByText('Lake').locator('visible=true').first().click();
  await signIn('noa@quarvel.test');
  await chooseCamperTypes();
  await heading('Location Review').waitFor();
});

describe('the sheet over a campground', () => {
  let id: string;
  let name: string;

  beforeEach(async () => {
    const query = 'search_raw=1&page[size]=1&page[number]=1';
    const answer = await fetch(`${app.backend.listeningOrigin}/api/locations/search-results?${query}`);
    const { attributes } = (await answer.json()).data[0];
    id = attributes['location-id'];
    name = attributes.name;
    await page.route('**/remote-config', (route) =>
      route.fulfill({ json: { aggressivePageGating: { campgroundLoginGate: true } } }),
    );
    await page.goto(`${APP_URL}/me`);
    await page.getByTestId('meTab').waitFor();
    await page.goto(`${APP_URL}/camping/${id}?fromSearch=true`);
    await heading('To keep exploring, sign in or join for free').waitFor();
  });

  test('sends who closes it to the search', async () => {
    await page.getByRole('button', { name: 'Close' }).last().click();
    await page.waitForURL(`${APP_URL}/search`);
  });

  test('closes over the page after sign-in', async () => {
    await signIn('camper@quarvel.test');
    await page.getByTestId('usernameField').waitFor({ state: 'detached' });
    await page.waitForTimeout(500);
    expect(new URL(page.url()).pathname).toBe(`/camping/${id}`);
    expect(await page.getByText(name).first().isVisible()).toBe(true);
  });

  test('leads who joins there through the welcome and back', async () => {
    await join();
    await chooseCamperTypes();
    await page.waitForURL(`${APP_URL}/camping/${id}*`);
    await page.getByText(name).first().waitFor();
  });
});
