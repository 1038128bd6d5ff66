import type { TestDoor } from '../src/app/testDoor';
import { APP_URL, openApp, type TestApp } from './browser';
import { holdRequests } from './holdRequests';
import { logIn } from './logIn';
import { waitForApp } from './offline';

declare const quarvel: TestDoor;

jest.setTimeout(180_000);

let app: TestApp;
beforeAll(async () => {
  app = await openApp({ places: 2000 });
});
afterAll(() => app.close());

test('settings are saved with the locks, only unlocked stops are recommended anew, and slow ones keep their locks', async () => {
  const page = await app.newPage({
    permissions: ['geolocation'],
    geolocation: { latitude: 44.06, longitude: -121.31 },
  });
  const shown = (text: string) => page.getByText(text, { exact: true }).locator('visible=true').last();
  await page.goto(`${APP_URL}/trips`);
  await waitForApp(page);
  await logIn(page, 'member@quarvel.test');
  await shown('Red rock to the Tetons').click();
  await page.getByLabel('Trip Options').click();
  await shown('Edit Trip Settings').click();
  await shown('3 Stops').click();
  await page.getByTestId('removeInput2').last().click();
  await shown('Done').click();
  await shown('2 Stops').waitFor();
  await shown('Update My Trip').click();
  await shown('Select Stops').click();
  await page.getByLabel('Lock Moab, UT').click();
  await page.getByLabel('Lock Yucca Flats Trailhead Dispersed').click();
  await shown('Update My Trip').click();

  const getStops = () =>
    page.evaluate(() => {
      const { waypoints } = quarvel.store.getState().models.modelsById;
      return Object.values(waypoints ?? {}).map((stop) => `${stop?.name}${stop?.locked ? ', locked' : ''}`);
    });
  await shown('Get New Recommendations').waitFor();
  const stops = await getStops();
  expect(stops).toEqual(
    expect.arrayContaining(['Moab, UT, locked', 'Yucca Flats Trailhead Dispersed, locked', 'Jackson, WY']),
  );
  expect(stops).not.toContain('Whitebark Meadow Retreat');

  const release = await holdRequests(page, 'GET', /trips\/\d+\/waypoints/);
  await page.reload();
  await page.getByLabel('Trip Options').click();
  await shown('Update My Trip').click();
  await shown('Lock Stops').waitFor();
  expect(await shown('Lock the stops you want to keep.').isVisible()).toBe(false);
  release();
  await page.getByLabel('Unlock Moab, UT').waitFor();
  expect(app.errors).toEqual([]);
});
