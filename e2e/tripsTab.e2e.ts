import type { Page } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';
import { APP_URL, openApp, type TestApp } from './browser';
import { logIn } from './logIn';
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
  await logIn(page, 'member@quarvel.test');
  await shown(TRIP).click();
  await shown('Organize My Stops').waitFor();
});
afterEach(async () => {
  await page.context().close();
  expect(app.errors).toEqual([]);
});

/** The button lies behind the tab bar until the sheet with the stops is up. */
async function organize() {
  await shown(/^[\d,]+ Miles$/).click();
  await shown('Organize My Stops').click();
}

/** The names of the stops by their handles, from top to bottom: in the page they stand in any order. */
const getRows = () =>
  page.evaluate(() =>
    [...document.querySelectorAll('[aria-label^="Move "]')]
      .sort((a, b) => a.getBoundingClientRect().y - b.getBoundingClientRect().y)
      .map((handle) => handle.getAttribute('aria-label')?.slice('Move '.length)),
  );

/** Whether the row of a stop has the colour of one that is being dragged. */
const isPickedUp = (name: string) =>
  page.evaluate((label) => {
    const clear = 'rgba(0, 0, 0, 0)';
    const getColor = (node: Element) => getComputedStyle(node).backgroundColor;
    let node = document.querySelector(`[aria-label="${label}"]`);
    while (node && getColor(node) === clear) node = node.parentElement;
    return Boolean(node) && getColor(node as Element) !== 'rgb(255, 255, 255)';
  }, `Move ${name}`);

/** Takes a stop by its handle. Rows can't be dragged before they are measured, which a busy machine does late. */
async function pickUp(name: string) {
  for (let attempt = 0; attempt < 10; attempt += 1) {
    await page.getByLabel(`Move ${name}`, { exact: true }).hover();
    await page.mouse.down();
    await page.waitForTimeout(1000);
    if (await isPickedUp(name)) return;
    await page.mouse.up();
  }
  throw new Error(`${name} can't be dragged`);
}

async function dragBelow(name: string, other: string) {
  const target = await page.getByLabel(`Move ${other}`, { exact: true }).boundingBox();
  await pickUp(name);
  const { x = 0, y = 0, height = 0 } = target ?? {};
  await page.mouse.move(x + 10, y + height, { steps: 15 });
  await page.waitForTimeout(300);
  await page.mouse.up();
}

test('stops that were dragged stay in their new order', async () => {
  await organize();
  await shown('Update My Trip').waitFor();
  const [start, first, second, ...others] = (await getRows()) as string[];
  await dragBelow(first, second);
  const expected = [start, second, first, ...others];
  // A change that a reload breaks off is taken back.
  const updating = page.getByLabel('Updating your trip...');
  const hasBegun = updating.waitFor();
  await shown('Update My Trip').click();
  await hasBegun;
  await updating.waitFor({ state: 'detached' });

  await page.reload();
  await organize();
  await shown('Update My Trip').waitFor();
  expect(await getRows()).toEqual(expected);
});

test('a stop is dragged further than the screen reaches', async () => {
  await page.goto(`${APP_URL}/trips`);
  await shown('Forty stops around the West').click();
  await organize();
  await shown('Update My Trip').waitFor();
  const [, dragged] = (await getRows()) as string[];
  await pickUp(dragged);
  // Over the button the list would not scroll on.
  const button = await shown('Update My Trip').boundingBox();
  await page.mouse.move(340, (button?.y ?? 0) - 40, { steps: 15 });
  await page.waitForFunction(
    () => Number(document.querySelector('[data-testid="trip-organize-stops-list"]')?.scrollTop) > 800,
  );
  await page.mouse.up();
  expect((await getRows()).indexOf(dragged)).toBeGreaterThan(15);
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
