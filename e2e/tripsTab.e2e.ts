import type { Page } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';
import { APP_URL, openApp, type TestApp } from './browser';
import { restartOffline, waitForApp } from './offline';

declare const quarvel: TestDoor;

jest.setTimeout(180_000);

const TRIP = 'Red rock to the Tetons';

let app: TestApp;
let page: Page;
beforeAll(async () => {
  app = await openApp({ places: 2000 });
});
afterAll(() => app.close());

/** Screens beneath stay in the page. */
const shown = (text: string | RegExp) => page.getByText(text, { exact: true }).locator('visible=true').last();

beforeEach(async () => {
  page = await app.newPage({
    permissions: ['geolocation'],
    geolocation: { latitude: 44.06, longitude: -121.31 },
  });
  page.setDefaultTimeout(30_000);
  await page.goto(`${APP_URL}/trips`);
  await waitForApp(page);
  await page.evaluate(async () => {
    const { login } = await quarvel.session();
    const user = { grantType: 'password', username: 'member@quarvel.test', password: 'campfire' } as const;
    await quarvel.store.dispatch(login(user));
  });
  await shown(TRIP).click();
  await shown('Organize My Stops').waitFor();
});
afterEach(async () => {
  await page.context().close();
  expect(app.errors).toEqual([]);
});

/** The names of the stops by their handles, from top to bottom: in the page they stand in any order. */
const getRows = () =>
  page.evaluate(() =>
    [...document.querySelectorAll('[aria-label^="Move "]')]
      .sort((a, b) => a.getBoundingClientRect().y - b.getBoundingClientRect().y)
      .map((handle) => handle.getAttribute('aria-label')?.slice('Move '.length)),
  );

async function dragBelow(name: string, other: string) {
  const handle = page.getByLabel(`Move ${name}`, { exact: true });
  const target = await page.getByLabel(`Move ${other}`, { exact: true }).boundingBox();
  await handle.hover();
  await page.mouse.down();
  // The row is picked up after a moment.
  await page.waitForTimeout(200);
  const { x = 0, y = 0, height = 0 } = target ?? {};
  await page.mouse.move(x + 10, y + height, { steps: 15 });
  await page.waitForTimeout(300);
  await page.mouse.up();
}

test('stops that were dragged stay in their new order', async () => {
  await shown('Organize My Stops').click();
  await shown('Update My Trip').waitFor();
  const [start, first, second, ...others] = (await getRows()) as string[];
  await dragBelow(first, second);
  const expected = [start, second, first, ...others];
  await shown('Update My Trip').click();
  await page.getByTestId('trip-organize-stops-list').waitFor({ state: 'detached' });

  await page.reload();
  await shown('Organize My Stops').click();
  await shown('Update My Trip').waitFor();
  expect(await getRows()).toEqual(expected);
});

test('without a connection the trip opens from the list, with its stops', async () => {
  await page.waitForFunction(
    () => Object.keys(quarvel.store.getState().models.modelsById.waypoints ?? {}).length > 0,
  );
  await page.goto(`${APP_URL}/trips`);
  await waitForApp(page);
  await page.evaluate(() => quarvel.persistor.flush());
  await restartOffline(page);
  await page.getByLabel('All trips').click();
  await shown('Sort').click();
  await shown('Name (Z-A)').click();
  await shown(TRIP).click();
  await shown(/^\d+ Miles$/).click();
  await shown('Moab, UT').waitFor();
});
