import type { Page } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';
import { APP_URL, openApp, type TestApp } from './browser';

let app: TestApp;
let page: Page;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

beforeEach(async () => {
  page = await app.newPage({
    permissions: ['geolocation'],
    geolocation: { latitude: 44.06, longitude: -121.31 },
  });
  page.setDefaultTimeout(25_000);
  await page.goto(APP_URL);
  await page.getByTestId('meTab').click();
});
afterEach(() => page.context().close());

const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
const see = (text: string) => page.getByText(text, { exact: true }).last().waitFor();

test('a lost connection shows within seconds, and the app goes on by itself when it is back', async () => {
  const openSheet = () => page.getByTestId('add_tab_item').click();
  const addLocation = () => page.getByText('Add a Location').click();
  await openSheet();
  // A page that was just opened still fetches the sheet's code.
  await see('Add a Location');
  await page.context().setOffline(true);
  await see("You're Offline");
  await addLocation();
  await see('No Internet Connection');
  await page.context().setOffline(false);
  const notices = page.getByText(/^(You're Offline|No Internet Connection)$/);
  await notices.first().waitFor({ state: 'detached' });
  await openSheet();
  await addLocation();
  // What the offline notice kept from this signed-out user.
  await see('To keep exploring, sign in or join for free');
});

test('a script that somebody slips into the page does not run', async () => {
  const hasRun = await page.evaluate(() => {
    const script = Object.assign(document.createElement('script'), { text: 'document.title = "taken"' });
    document.body.append(script);
    return document.title === 'taken';
  });
  expect(hasRun).toBe(false);
});

test('a sheet that is closed as it begins to rise stays closed', async () => {
  const rows = page.getByTestId('add_bottom_sheet_nav_button');
  await page.evaluate(async () => {
    const find = (id: string) => document.querySelector<HTMLElement>(`[data-testid=${id}]`);
    find('add_tab_item')?.click();
    while (!find('add_bottom_sheet_close_button')) await new Promise((resolve) => setTimeout(resolve));
    find('add_bottom_sheet_close_button')?.click();
  });
  await rows.first().waitFor({ state: 'detached', timeout: 5000 });
  // A second press within a quarter of a second counts as a slip of the finger.
  await page.waitForTimeout(300);
  await page.getByTestId('add_tab_item').click();
  await rows.first().click({ trial: true });
});

test('after a render error "Restart" starts the app afresh, at its first screen', async () => {
  await page.evaluate(() => history.replaceState(null, '', '/what/failed'));
  // Icons are drawn with this function. The first one that is drawn anew can't be, however often it is tried.
  await page.evaluate(() => {
    const draw = String.fromCodePoint;
    let broken: number | undefined;
    String.fromCodePoint = (glyph) => {
      broken ??= glyph;
      if (glyph === broken) throw new Error('No such glyph');
      return draw(glyph);
    };
  });
  await page
    .getByTestId('searchTab')
    .click({ timeout: 10_000 })
    .catch(() => undefined);
  await see('Uh-Oh!');
  await see('Error: No such glyph');
  await page.getByText('Restart').click();
  await page.getByTestId('searchTab').waitFor();
  expect(await page.getByText('Uh-Oh!').count()).toBe(0);
  expect(page.url()).not.toContain('failed');
});

test('a prompt covers everything until it is answered', async () => {
  await page.getByText('Get help').click();
  await page.getByText('Developer Tools').click();
  await page.getByText('staging.quarvel').click();
  await page.getByText('Set Environment').click();
  await see('Changing Environment');
  await page.mouse.click(20, 20);
  await see('Changing Environment');
  await button('Nah...').click();
  await page.getByText('Changing Environment').waitFor({ state: 'detached' });
  await page.getByText('Verify Environment').click();
  await see('None');
  await button('OK').click();
});

test('the survey is thanked for, even offline', async () => {
  await page.getByText('Get help').click();
  await page.getByText('Developer Tools').click();
  await page.getByText('DEV Test NPS Survey').click();
  await button('9').click();
  await page.context().setOffline(true);
  await button('Send Feedback').click();
  await see('Thanks for your feedback!');
  await button('Done').click();
  await page.getByText('Thanks for your feedback!').waitFor({ state: 'hidden' });
});

test('a camper who does not enjoy the app can say why, and a toast says thanks', async () => {
  await page.evaluate(async () => {
    const { quarvel } = globalThis as unknown as { quarvel: TestDoor };
    const payload = { event: 'reviewCount', time: Date.now() };
    quarvel.store.dispatch({ type: 'APP_REVIEW_EVENT', payload });
    await quarvel.persistor.flush();
  });
  // Nobody is asked in the first days.
  await page.clock.setFixedTime(Date.now() + 4 * 24 * 60 * 60 * 1000);
  await page.goto(APP_URL);
  await see('Enjoying The Quarvel?');
  await button('Not really').click();
  await button('Ok, sure').click();
  await page.getByPlaceholder('Share your thoughts').fill('More shade, please');
  await button('Submit').click();
  const toast = page.getByText('Thanks! Your feedback is valued.');
  await toast.click();
  await toast.waitFor({ state: 'detached' });
});
