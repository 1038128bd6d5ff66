import type { TestDoor } from '../src/app/testDoor';
import { APP_URL, openApp, type TestApp } from './browser';
import { logIn } from './logIn';

declare const quarvel: TestDoor;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

const serve = (switches: object) =>
  fetch(`${app.backend.listeningOrigin}/__test/offline-database`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(switches),
  });

test('a member gets the database by itself, and a newer one in its place', async () => {
  const { page } = app;
  page.setDefaultTimeout(60_000);
  await page.goto(APP_URL);
  await page.getByTestId('searchTab').waitFor();
  await page.waitForFunction(() => quarvel.persistor.getState().bootstrapped);
  await logIn(page, 'member@quarvel.test');
  const waitForVersion = (version: string) =>
    page.waitForFunction(
      (expected) => quarvel.store.getState().database.database?.version === expected,
      version,
    );
  await waitForVersion('1.7.0');
  const names = await page.evaluate(async () =>
    (await quarvel.database()).exec('SELECT name FROM campgrounds WHERE id = ?', ({ name }) => name, ['908']),
  );
  expect(names).toEqual(['Otter Lake Campground']);
  // The engine runs beside the page.
  expect(page.workers().some((worker) => worker.url().includes('/worker-'))).toBe(true);

  await serve({ version: '1.8.0' });
  await page.evaluate(() => {
    const { store } = quarvel;
    const record = store.getState().database.database;
    store.dispatch({ type: 'UPDATE_DATABASE', payload: { ...record, downloadedAt: 0 } });
  });
  await page.evaluate(() => quarvel.persistor.flush());
  await page.reload();
  await waitForVersion('1.8.0');

  await page.context().setOffline(true);
  await page.getByText("You're Offline").first().waitFor();
  expect(app.errors).toEqual([]);
});
