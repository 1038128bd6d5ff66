import type { Locator, Page } from 'playwright-core';
import { APP_URL, openApp, type TestApp } from './browser';
import { logIn } from './logIn';

jest.setTimeout(120_000);

/** Otter Lake Campground, which has questions to answer. */
const CAMPGROUND = '908';
const geolocation = { latitude: 43.83453, longitude: -121.53866 };

let app: TestApp;
let page: Page;

beforeAll(async () => {
  app = await openApp({ places: 400 });
});
afterAll(() => app.close());
beforeEach(async () => {
  await fetch(`${app.backend.listeningOrigin}/__test/reset`, { method: 'POST' });
  page = await app.newPage({ geolocation, permissions: ['geolocation'] });
  page.setDefaultTimeout(30_000);
});
afterEach(() => page.context().close());

const breakSpeedTest = (fault: { delayMs?: number; drop?: boolean }) =>
  fetch(`${app.backend.listeningOrigin}/__test/faults`, {
    method: 'POST',
    body: JSON.stringify({ path: 'network-test-image', ...fault }),
  });

async function getRequests(method: string): Promise<string[]> {
  const log = await (await fetch(`${app.backend.listeningOrigin}/__test/requests`)).json();
  return log
    .filter((request: { method: string }) => request.method === method)
    .map(({ url }: { url: string }) => url);
}

const signIn = () => logIn(page);

/** The user's reports, as the server has them. */
async function getSpeeds() {
  const answer = await fetch(`${app.backend.listeningOrigin}/api/network-reports?filter[author-id]=2`);
  const { data } = await answer.json();
  return data.map((report: { attributes: Record<string, number> }) => report.attributes['computed-speed']);
}

/** Screens beneath stay in the page, and controls take two quick presses for one. */
async function press(name: string) {
  await page.getByRole('button', { name, exact: true }).locator('visible=true').last().click();
  await page.waitForTimeout(300);
}
const see = (text: string) => page.getByText(text, { exact: true }).locator('visible=true').last().waitFor();

async function measure() {
  await press('Get Started');
  await see('Otter Lake Campground');
  await press('I am at this campground');
  await press('Start Test');
  await see("That's a wrap!");
}

test.each([
  ['fast', {}, (speed: number) => speed > 2],
  ['slow', { delayMs: 3000 }, (speed: number) => speed > 0 && speed < 0.8],
  ['broken', { delayMs: 500, drop: true }, (speed: number) => speed === 0],
])('a camper reports a %s connection from the page of the campground', async (_name, fault, isFitting) => {
  await page.goto(`${APP_URL}/camping/${CAMPGROUND}`);
  await page.getByTestId('add_review').waitFor();
  await signIn();
  await breakSpeedTest(fault);
  await press('Start a Field Report');
  await measure();
  const speeds = await getSpeeds();
  expect(speeds).toHaveLength(1);
  expect(isFitting(speeds[0])).toBe(true);

  await press('Next');
  await page.getByTestId('amenity_yes').click();
  await press('Next');
  await see('Thanks for contributing!');
  await press('Maybe Later');
  // Who has reported is not asked again.
  await page.getByTestId('add_review').waitFor();
  await page.getByText('Start a Field Report').waitFor({ state: 'detached' });
  expect(await getRequests('PATCH')).toEqual([`/api/campgrounds/${CAMPGROUND}`]);
  expect(app.errors).toEqual([]);
});

test('a search at a campground asks for a report, which is sent once the camper has signed in', async () => {
  await page.setViewportSize({ width: 360, height: 640 });
  await page.goto(APP_URL);
  await see("Looks like you're camping!");
  await measure();
  await press('Next');
  const getBox = (control: Locator) => control.locator('visible=true').last().boundingBox();
  const answer = await getBox(page.getByTestId('amenity_yes'));
  const next = await getBox(page.getByRole('button', { name: 'Next', exact: true }));
  // The bar begins a little above its button.
  expect(Number(answer?.y) + Number(answer?.height)).toBeLessThan(Number(next?.y) - 11);
  await page.getByTestId('amenity_yes').click();
  await press('Next');
  await press('Join or Sign In');
  expect((await getRequests('POST')).filter((url) => url.includes('network-reports'))).toEqual([]);
  await see('To keep exploring, sign in or join for free');
  await signIn();
  await see('You earned a\u00a0Field Report Badge!');
  await press('Add Review');
  await see('What do you think?');
  expect(await getSpeeds()).toHaveLength(1);
  expect(await getRequests('PATCH')).toEqual([`/api/campgrounds/${CAMPGROUND}`]);

  // Back leads past the finished report.
  await page.goBack();
  await page.getByTestId('searchTab').waitFor();
  expect(app.errors).toEqual([]);
});

test('a camper who is at another place signs in, adds it, and finds the report again', async () => {
  await page.goto(APP_URL);
  await press('Get Started');
  await press('I am not at this campground');
  await press('Add');
  await see('To keep exploring, sign in or join for free');
  await signIn();
  await page.waitForURL(/AddEditLocation/);
  await page.goBack();
  await see("Looks like you're camping!");
  await measure();
  expect(await getSpeeds()).toHaveLength(1);
  expect(app.errors).toEqual([]);
});
