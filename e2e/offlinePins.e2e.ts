import type { TestDoor } from '../src/app/testDoor';
import { APP_URL, openApp, type TestApp } from './browser';
import { logIn } from './logIn';
import { restartOffline, waitForApp } from './offline';

declare const quarvel: TestDoor;

let app: TestApp;
beforeAll(async () => {
  app = await openApp({ places: 2000 });
});
afterAll(() => app.close());

test('after a start without a connection the map shows pins, and a tap on one its place', async () => {
  const page = await app.newPage({
    geolocation: { latitude: 44.06, longitude: -121.32 },
    permissions: ['geolocation'],
  });
  page.setDefaultTimeout(60_000);
  // The code that screens share may come late: nothing must break on it.
  await page.route(/__common-/, async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 1500));
    await route.continue();
  });
  await page.goto(APP_URL);
  await page.getByTestId('searchTab').waitFor();
  await page.evaluate(() => quarvel.write());
  await waitForApp(page);
  await page.getByText(/^\d+ Results?$/).waitFor();
  // The page is gone before the record of the database can be saved.
  await logIn(page, 'member@quarvel.test');
  await page.waitForFunction(() => quarvel.store.getState().database.database);
  await restartOffline(page);
  await waitForApp(page);
  await page.getByText(/^\d+ Results?$/).waitFor();

  // Pins are drawn by the map: only a tap can tell that they are there.
  const map = page.locator('canvas').first();
  await map.waitFor();
  const card = page.getByTestId('map_card').locator('visible=true');
  const { x, y, width, height } = (await map.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  for (let look = 0; look < 200 && !(await card.count()); look++) {
    const column = look % 12;
    const row = Math.floor(look / 12) % 10;
    await page.mouse.click(x + (width * (column + 1)) / 14, y + height * (0.2 + row * 0.04));
    await page.waitForTimeout(60);
  }
  await card.first().waitFor();
  expect(app.errors).toEqual([]);
}, 180_000);
