import { createClient } from '../backend/testClient';
import type { TestDoor } from '../src/app/testDoor';
import { APP_URL, openApp, type TestApp } from './browser';
import { logIn } from './logIn';
import { waitForApp } from './offline';

declare const quarvel: TestDoor;

jest.setTimeout(180_000);

/** Of the backend's sample places. */
const PLACE = '910';
const THANKS = /^Thanks! Our team will verify/;

let app: TestApp;
let request: ReturnType<typeof createClient>;
beforeAll(async () => {
  app = await openApp({ places: 400 });
  request = createClient(app.backend.listeningOrigin);
  await app.page.context().grantPermissions(['geolocation']);
  await app.page.context().setGeolocation({ latitude: 44.06, longitude: -121.32 });
  await app.page.goto(APP_URL);
  await waitForApp(app.page);
  await logIn(app.page);
});
afterAll(() => app.close());
afterEach(() => expect(app.errors.splice(0)).toEqual([]));

const getPlace = async (id: string) => (await request('GET', `campgrounds/${id}`)).body.data.attributes;
const save = () => app.page.getByText('Save', { exact: true }).locator('visible=true').last().click();

async function openPlace() {
  const { page } = app;
  await page.evaluate(
    (id) => quarvel.navigation.navigate('MainCampgroundDetails', { campgroundId: id }),
    PLACE,
  );
  await page.waitForFunction(
    (id) => quarvel.store.getState().models.modelsById.campgrounds?.[id]?.region,
    PLACE,
  );
  await page.evaluate((id) => {
    const campground = quarvel.store.getState().models.modelsById.campgrounds?.[id];
    quarvel.navigation.navigate('EditCampground', { campground: { ...campground, type: 'campgrounds' } });
  }, PLACE);
  await page.getByText('Report a Problem').waitFor();
}

test('a new campground is saved where its pin stands, with an operator chosen on the way', async () => {
  const { page } = app;
  await page.evaluate(() => quarvel.navigation.navigate('NativeStack', { screen: 'EditCampground' }));
  await page.getByPlaceholder('Campground Name').fill('Kestrel Camp');
  await page.getByPlaceholder('Email').press('Enter');
  await page.getByText('Big Basin Resorts').click();
  await page.getByLabel('Operator, Big Basin Resorts').waitFor();
  // Looked up by the position.
  await page.getByLabel('State, Oregon').waitFor();
  await page.getByTestId('toilets_segmented_control').getByText('Yes').click();

  const map = page.getByTestId('map').locator('visible=true').last();
  await map.scrollIntoViewIfNeeded();
  await page.getByText('Edit Map').click();
  const { x, y, width, height } = (await map.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width / 4, y + height / 3, { steps: 5 });
  await page.mouse.up();
  // The map still draws the last of the drag.
  const readLongitude = () => page.getByPlaceholder('Longitude').inputValue();
  let longitude = '';
  while (longitude !== (await readLongitude())) {
    longitude = await readLongitude();
    await page.waitForTimeout(1000);
  }
  await save();

  await page.getByText(/^This campground has been successfully added/).waitFor();
  await page.getByText('Kestrel Camp').locator('visible=true').first().waitFor();
  const id = await page.evaluate(
    () =>
      Object.values(quarvel.store.getState().models.modelsById.campgrounds ?? {}).find(
        (place) => place.name === 'Kestrel Camp',
      )?.id,
  );
  const place = await getPlace(String(id));
  expect(place).toMatchObject({ region: 'OR', toilets: true });
  // To the east of where it began.
  expect(Number(longitude)).toBeGreaterThan(-121.3);
  expect(Number(place.longitude)).toBe(Number(longitude));
  await page.evaluate(() => quarvel.navigation.navigate('Root'));
});

test('an edit that the server refuses once keeps what was typed', async () => {
  const { page } = app;
  await openPlace();
  await page.getByPlaceholder('Website').fill('https://sagebrush.example.com');
  await request(
    'POST',
    '/__test/faults',
    JSON.stringify({ path: `campgrounds/${PLACE}`, method: 'PATCH', status: 422, times: 1 }),
    {
      'content-type': 'application/json',
    },
  );
  await save();
  await page.getByText(/^A test asked/).waitFor();
  expect(await page.getByPlaceholder('Website').inputValue()).toBe('https://sagebrush.example.com');
  await save();
  await page.getByText(THANKS).waitFor();
  expect((await getPlace(PLACE)).website).toBe('https://sagebrush.example.com');
});

test('offline an edit is kept and sent later; a report stays with its form until it has arrived', async () => {
  const { page } = app;
  await openPlace();
  await page.getByPlaceholder('Campground Name').fill('Sagebrush Corner');
  await page.getByText('Other', { exact: true }).click();
  await page.getByPlaceholder('What should we know about this campground?').fill('The road is gone');
  await page.context().setOffline(true);
  await page.waitForFunction(() => !quarvel.store.getState().network.status.isInternetReachable);
  await save();
  await page.getByText('Your report wasn’t sent. You’re offline. Your other changes are saved.').waitFor();

  await page.context().setOffline(false);
  await page.waitForFunction(() => quarvel.store.getState().network.status.isInternetReachable);
  await save();
  await page.getByText(THANKS).waitFor();
  expect((await getPlace(PLACE)).name).toBe('Sagebrush Corner');
});

test('who has to sign in first still gets the campground that was to be edited', async () => {
  const page = await app.newPage();
  await page.goto(APP_URL);
  await waitForApp(page);
  await page.evaluate(() => {
    const params = { campground: { id: '910', name: 'Sagebrush Corner' } };
    quarvel.navigation.navigate('EditCampground', { screen: 'EditCampground', params } as object);
  });
  await page.getByText('Sign In', { exact: true }).locator('visible=true').last().waitFor();
  await logIn(page);
  await page.getByText('Report a Problem').waitFor();
  expect(await page.getByPlaceholder('Campground Name').inputValue()).toBe('Sagebrush Corner');
  await page.close();
});
