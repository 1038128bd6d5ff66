import type { Page } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';
import { APP_URL, openApp, type TestApp } from './browser';
import { waitForApp } from './offline';
import { settledCamera } from './settledCamera';

declare const quarvel: TestDoor;

let app: TestApp;
let page: Page;
let tripId: string;

const send = (name: string, body: object = {}) =>
  fetch(`${app.backend.listeningOrigin}/__test/${name}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
const see = (text: string | RegExp) => page.getByText(text).last().waitFor();
/** The screens beneath have texts of the same words. */
const press = (text: string) =>
  page.getByText(text, { exact: true }).and(page.locator(':visible')).last().click();
/** The round button on the map; the sheet's legs have buttons of the same name. */
const startMode = (mode: string) => page.getByTestId(mode).first().click();

/** The stops as the server has them, in their order. */
async function getStops(): Promise<string[]> {
  const { data } = await page.evaluate(async (id) => {
    const { authToken } = quarvel.store.getState().session.session as { authToken: string };
    const url = `/api/trips/${id}/waypoints?page%5Bsize%5D=200&now=${Date.now()}`;
    return (await fetch(url, { headers: { authorization: `Bearer ${authToken}` } })).json();
  }, tripId);
  const stops = data as { attributes: { name: string; order: number } }[];
  return stops
    .sort((a, b) => a.attributes.order - b.attributes.order)
    .map(({ attributes }) => attributes.name);
}

const waitForUpdate = async () => {
  await page.waitForFunction((id) => {
    const trip = quarvel.store.getState().tripUI?.[id] as { isUpdating?: boolean; activeMode?: string };
    return trip?.activeMode === 'summary' && !trip.isUpdating;
  }, tripId);
};

/** The sheet's highlights open it. */
const openStops = () =>
  page
    .getByText(/^\d+ Miles$/)
    .last()
    .click();

/** Waits until the map shows all stops, or not all of them. */
const showsTrip = (expected: boolean) =>
  page.waitForFunction(
    ([id, expected]) => {
      const { map, models } = quarvel.store.getState();
      const [[east, north], [west, south]] = map[`trip_${id}`]?.visibleBounds ?? [[], []];
      const stops = Object.values(models.modelsById.waypoints ?? {}).filter((stop) => stop?.tripId === id);
      const isShown = stops.every((stop) => {
        const [x, y] = [Number(stop?.longitude), Number(stop?.latitude)];
        return x < Number(east) && x > Number(west) && y < Number(north) && y > Number(south);
      });
      return stops.length > 0 && isShown === expected;
    },
    [tripId, expected] as const,
  );

async function addCustomStop(name: string) {
  await startMode('customStop');
  await page.getByTestId('got_it').click();
  await press('Continue');
  await page.getByPlaceholder('Name your stop').fill(name);
  await press('Add Stop');
}

beforeAll(async () => {
  app = await openApp({ places: 2000 });
});
afterAll(() => app.close());

beforeEach(async () => {
  await send('reset');
  page = await app.newPage({
    permissions: ['geolocation'],
    geolocation: { latitude: 44.06, longitude: -121.31 },
  });
  page.setDefaultTimeout(20_000);
  await page.goto(`${APP_URL}/me`);
  await waitForApp(page);
  tripId = await page.evaluate(async () => {
    const { login } = await quarvel.session();
    const user = { grantType: 'password', username: 'member@quarvel.test', password: 'campfire' } as const;
    await quarvel.store.dispatch(login(user));
    const find = () =>
      Object.values(quarvel.store.getState().models.modelsById.trips ?? {}).find(
        (trip) => trip?.name === 'Red rock to the Tetons',
      );
    while (!find()) await new Promise((resolve) => setTimeout(resolve, 100));
    const id = String(find()?.id);
    await quarvel.persistor.flush();
    return id;
  });
  await page.goto(`${APP_URL}/trips/summary/${tripId}`);
  await see('Red rock to the Tetons');
});
afterEach(async () => {
  await page.context().close();
  expect(app.errors).toEqual([]);
});

test('a stop is added where the pin stands, and "Retry" saves one that failed, once', async () => {
  const before = await getStops();
  await send('faults', { path: 'waypoints', method: 'POST', status: 500, times: 1 });
  const removed = page.waitForResponse((response) => response.request().method() === 'DELETE');
  await addCustomStop('Aunt Mary');
  await see('Unable to Save Trip');
  // A server that broke down may have added it, so the app removes it in any case.
  await removed;
  expect(await getStops()).toEqual(before);
  await press('Retry');
  await waitForUpdate();
  const after = await getStops();
  expect(after).toHaveLength(before.length + 1);
  expect(after.filter((name) => name === 'Aunt Mary')).toHaveLength(1);
  expect([after[0], after.at(-1)]).toEqual([before[0], before.at(-1)]);
});

test('a city becomes a stop at once, and the trip keeps its address', async () => {
  await startMode('addStop');
  await page.getByTestId('select_button_search').last().click();
  await page.getByPlaceholder('Address, campground, city, etc.').last().fill('Provo');
  await press('Provo');
  await waitForUpdate();
  expect(await getStops()).toContain('Provo, UT');
  expect(new URL(page.url()).pathname).toBe(`/trips/summary/${tripId}`);
  await page.reload();
  await see('Red rock to the Tetons');
});

test('a campground is replaced and removed by way of its page', async () => {
  const [, replaced, second, ...others] = await getStops();
  const open = (id: string, tripAction: string) =>
    page.evaluate(
      ([campgroundId, tripAction]) =>
        quarvel.navigation.navigate('MainCampgroundDetails', { campgroundId, tripAction }),
      [id, tripAction],
    );
  await openStops();
  await page.getByText(replaced, { exact: true }).last().waitFor();
  await page
    .getByTestId(/^replace_waypoint_/)
    .nth(1)
    .click();
  await see('Replace Stop');
  await open('908', 'replace');
  await press('Replace Stop');
  await press('Replace');
  await waitForUpdate();
  const [, added, ...rest] = await getStops();
  expect([added, ...rest]).toEqual(['Otter Lake Campground', second, ...others]);

  await open('908', 'remove');
  await press('Remove from Trip');
  await press('Delete');
  await waitForUpdate();
  expect((await getStops()).slice(1)).toEqual([second, ...others]);
});

test('stops along a leg are searched with the trip in view, wherever the map was moved', async () => {
  await showsTrip(true);
  await page.mouse.move(250, 500);
  await page.mouse.down();
  await page.mouse.move(60, 250, { steps: 10 });
  await page.mouse.up();
  await showsTrip(false);
  await openStops();
  await page.getByTestId('addStop').nth(1).click();
  await see('Add a Stop');
  await showsTrip(true);
});

test('a device turned on the way to another order finds the trip as near as it was', async () => {
  await showsTrip(true);
  const { zoomLevel } = await settledCamera(page, `trip_${tripId}`);
  await openStops();
  await press('Organize My Stops');
  await page.getByLabel('Move Moab, UT').waitFor();
  // Turned, a browser's bars leave less height than the upright width: only then do the map's edges change.
  for (const [width, height] of [
    [844, 340],
    [390, 844],
  ]) {
    await page.setViewportSize({ width, height });
    await settledCamera(page, `trip_${tripId}`);
  }
  await page.getByLabel('Close').last().click();
  expect((await settledCamera(page, `trip_${tripId}`)).zoomLevel).toBeCloseTo(zoomLevel, 1);
});

test('a note that can’t be saved without a connection says so, and is saved with one', async () => {
  const setOffline = async (isOffline: boolean) => {
    await page.context().setOffline(isOffline);
    await page.waitForFunction(
      (isReachable) => quarvel.store.getState().network.status.isInternetReachable === isReachable,
      !isOffline,
    );
  };
  await openStops();
  await page.getByText('Add Note').first().click();
  await page.getByRole('textbox', { name: 'Note' }).fill('Site 12');
  await setOffline(true);
  await press('Save Changes');
  await see('Your note couldn’t be saved. Please check your connection.');
  await setOffline(false);
  await press('Save Changes');
  await page.getByText('Save Changes').waitFor({ state: 'detached' });
  await see('Site 12');
});

test('fuel is searched along the whole trip, and once more when it could not be loaded', async () => {
  await page.evaluate((id) => {
    const appliedSearchConfig = {
      searchBounds: [
        [-121, 45],
        [-122, 44],
      ],
    };
    const payload = { key: `trip_${id}`, appliedSearchConfig };
    quarvel.store.dispatch({ type: 'UPDATE_APPLIED_SEARCH', payload } as never);
  }, tripId);
  await send('faults', { path: 'fuel-stations', status: 500, times: 1 });
  await startMode('addFuel');
  await see('Fuel stations couldn’t be loaded.');
  await press('Retry');
  await page.waitForFunction((id) => {
    const trip = quarvel.store.getState().tripUI?.[id] as { fuelStationResults?: object[] };
    return Boolean(trip.fuelStationResults?.length);
  }, tripId);
  expect(await page.getByText('Fuel stations couldn’t be loaded.').count()).toBe(0);
  await showsTrip(true);
});

test('the form of a custom stop stays away from who has gone back', async () => {
  await startMode('customStop');
  await page.getByTestId('got_it').click();
  const goOn = await page.getByText('Continue', { exact: true }).last().elementHandle();
  const leave = await page.getByLabel('Back to the trip').last().elementHandle();
  // Both in one go: the form opens a moment after the press.
  await page.evaluate(
    (buttons) => {
      for (const button of buttons) (button as HTMLElement).click();
    },
    [goOn, leave],
  );
  await page.waitForTimeout(1000);
  expect(new URL(page.url()).pathname).toBe(`/trips/summary/${tripId}`);
});

test('who opens a shared trip again sees what its owner has changed since', async () => {
  const visitor = await app.newPage();
  visitor.setDefaultTimeout(20_000);
  await visitor.goto(`${APP_URL}/trips/summary/${tripId}`);
  await visitor.getByText('Red rock to the Tetons').last().waitFor();
  await visitor.evaluate(() => quarvel.persistor.flush());

  await page.evaluate(async (id) => {
    const { authToken } = quarvel.store.getState().session.session as { authToken: string };
    await fetch(`/api/trips/${id}`, {
      method: 'PATCH',
      headers: { authorization: `Bearer ${authToken}`, 'content-type': 'application/vnd.api+json' },
      body: JSON.stringify({ data: { id, type: 'trips', attributes: { name: 'Red rock at last' } } }),
    });
  }, tripId);
  let loads = 0;
  visitor.on('request', (request) => {
    if (request.url().endsWith(`/trips/${tripId}`)) loads += 1;
  });
  await visitor.reload();
  await visitor.getByText('Red rock at last').last().waitFor();
  await visitor.waitForTimeout(1000);
  expect(loads).toBe(1);
  await visitor.context().close();
});
