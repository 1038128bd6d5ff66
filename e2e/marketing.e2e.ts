import type { Page } from 'playwright-core';
import type { ShowName } from '../backend/data/remoteShows';
import { APP_URL, openApp, type TestApp } from './browser';

const place = `${APP_URL}/camping/oregon/otter-lake-campground`;

let app: TestApp;
let page: Page;

beforeAll(async () => {
  app = await openApp({ places: 400 });
});
afterAll(() => app.close());

beforeEach(async () => {
  page = await app.newPage({
    permissions: ['geolocation'],
    geolocation: { latitude: 44.06, longitude: -121.31 },
  });
  page.setDefaultTimeout(20_000);
});
afterEach(async () => {
  await page.context().close();
  expect(app.errors).toEqual([]);
});

const serve = (...shows: ShowName[]) =>
  fetch(`${app.backend.listeningOrigin}/__test/remote-config`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ shows }),
  });

async function signIn() {
  await page.getByPlaceholder('Email').last().fill('camper@quarvel.test');
  await page.getByPlaceholder('Password').last().fill('campfire');
  await page.getByTestId('signInButton').locator('visible=true').last().click();
}

test('the shipped catalogue shows nothing by itself, and its templates wait for the first page', async () => {
  await serve();
  const templates: string[] = [];
  page.on('request', (request) => request.url().includes('templateBuilder') && templates.push(request.url()));
  await page.goto(place);
  await page.getByRole('button', { name: 'Check Availability' }).waitFor();
  expect(await page.getByText(/presented by/i).count()).toBe(0);
  expect(templates).toEqual([]);
  await page.evaluate("quarvel.navigation.navigate('Marketing', { pageID: 'orvoTourScreen1' })");
  await page.getByText('Tour, yay').waitFor();
  expect(templates).toHaveLength(1);
  // A page without a header can be seen and pressed up to the top.
  await page.evaluate("quarvel.navigation.navigate('Marketing', { pageID: 'mapLayerBLM' })");
  await page.getByText('Bureau of Land Management').click({ trial: true });
});

test('a prompt after the start closes by its own button', async () => {
  await serve('prompt');
  await page.goto(APP_URL);
  const prompt = page.getByTestId('marketingPrompt');
  await prompt.getByText('New on the map').waitFor();
  await prompt.getByText('Got it').click();
  await prompt.waitFor({ state: 'detached' });
  await page.getByTestId('select_button_search').click({ trial: true });
});

test('a place opens the start page over itself, and its buttons lead into the sign-up and back', async () => {
  await serve('full-screen');
  await page.goto(place);
  await page.getByText('Camping Starts Here').waitFor();
  await page.getByText('Sign In', { exact: true }).locator('visible=true').last().click();
  await signIn();
  await page.getByTestId('select_button_search').waitFor();
});

test('a page for members comes after the sign-in', async () => {
  await serve('sign-in');
  await page.goto(place);
  await page.getByTestId('sign-in').locator('visible=true').last().click();
  expect(await page.getByText('Tour, yay').count()).toBe(0);
  await signIn();
  await page.getByText('Tour, yay').waitFor();
});

test('sponsors show where they have a spot, and learn that they were seen', async () => {
  await serve('sponsors');
  const seen = page.waitForRequest(/\/pixels\/sponsor\?at=\d+/);
  await page.goto(place);
  const spot = page.getByText('CAMPER SUMMARY PRESENTED BY');
  await spot.scrollIntoViewIfNeeded();
  await seen;
  // Whatever a sponsor's page asks for, it stays in its place.
  const height = await spot.evaluate((label: HTMLElement) => {
    Object.assign(label.style, { position: 'fixed', inset: '0' });
    return label.getBoundingClientRect().height;
  });
  expect(height).toBeLessThan(200);
  const label = page.getByText(/^PRESENTED BY\s*$/).first();
  await label.scrollIntoViewIfNeeded();
  const isAtEdge = await label.evaluate((label: HTMLElement) => {
    label.style.minWidth = '2000px';
    const { top, height } = label.getBoundingClientRect();
    return label.contains(document.elementFromPoint(2, top + height / 2));
  });
  expect(isAtEdge).toBe(false);
});
