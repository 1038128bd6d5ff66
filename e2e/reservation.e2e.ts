import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import type { Page, Route } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';
import { APP_URL, openApp, type TestApp } from './browser';
import { logIn } from './logIn';
import { waitForApp } from './offline';

declare const quarvel: TestDoor;

jest.setTimeout(120_000);

const location = { permissions: ['geolocation'], geolocation: { latitude: 44.06, longitude: -121.31 } };
/** Every night of this place is free in the days to come. */
const PLACE = `${APP_URL}/camping/oregon/juniper-bend-camp`;

let app: TestApp;
let page: Page;
beforeAll(async () => {
  app = await openApp({ places: 400 });
});
afterAll(() => app.close());
beforeEach(async () => {
  await askBackend('reset', { method: 'POST' });
  page = await app.newPage(location);
  page.setDefaultTimeout(20_000);
});
afterEach(async () => {
  await page.context().close();
  expect(app.errors).toEqual([]);
});

/** Screens beneath stay in the page. */
const shown = (text: string) => page.getByText(text, { exact: true }).locator('visible=true').last();
const button = (name: string) =>
  page.getByRole('button', { name, exact: true }).locator('visible=true').last();

const askBackend = (path: string, request?: RequestInit) =>
  fetch(`${app.backend.listeningOrigin}/__test/${path}`, request);

/** The test answers the next request of the kind itself. */
async function takeNext(method: string, path: string, answer: (route: Route) => Promise<void>) {
  let isOver = false;
  await page.route(`**/api/${path}`, async (route) => {
    if (isOver || route.request().method() !== method) return route.fallback();
    isOver = true;
    return answer(route);
  });
}

const loseRequest = (route: Route) => route.abort();
async function loseAnswer(route: Route) {
  await route.fetch({ url: route.request().url().replace(APP_URL, app.backend.listeningOrigin) });
  await route.abort();
}

/** The answers to the requests of one kind so far. */
async function statusesOf(method: string, path: RegExp): Promise<number[]> {
  const requests: { method: string; url: string; status: number }[] = await (
    await askBackend('requests')
  ).json();
  return requests.filter((sent) => sent.method === method && path.test(sent.url)).map(({ status }) => status);
}

async function chooseDates(from: number, to: number) {
  for (const days of [from, to]) {
    await page.getByTestId(`day_${format(addDays(new Date(), days), 'yyyy-MM-dd')}`).click();
  }
}

/** Controls take two quick presses for one. */
async function pressAgain(name: string) {
  await page.waitForTimeout(300);
  await button(name).click();
}
const goOn = () => pressAgain('Next');

async function signIn(email: string) {
  await shown('Sign In').click();
  await page.getByPlaceholder('Email').fill(email);
  await page.getByPlaceholder('Password').fill('campfire');
  await page.getByTestId('signInButton').click();
}

async function fillInGuests() {
  await shown('Guest details').waitFor();
  await page.getByLabel('Phone').fill('5415550123');
  await goOn();
  await shown('Vehicle details').waitFor();
  await goOn();
}

/** Signed in, with everything filled in but the card. */
async function openCheckout() {
  await page.goto(PLACE);
  await waitForApp(page);
  await logIn(page);
  await page.getByTestId('reservation_Instant Book').click();
  await chooseDates(4, 6);
  await goOn();
  await shown('Tent Site').waitFor();
  await goOn();
  await fillInGuests();
}

async function pay(card: string) {
  await button(card).click();
  await pressAgain('Confirm and Pay');
}

test('a stay is booked from the page of a campground to the receipt, with a sign-in on the way', async () => {
  await page.goto(PLACE);
  await page.getByTestId('reservation_Instant Book').click();
  await chooseDates(4, 8);
  await goOn();
  await signIn('camper@quarvel.test');

  await shown('RV Site with Hookups').click();
  await goOn();
  await page.getByTestId('pricingInformation.guestCount_stepper_plus').click();
  await fillInGuests();

  await shown('Long stay discount').waitFor();
  await shown('2 guests').waitFor();
  await button('Edit Guests').click();
  await page.getByTestId('pricingInformation.guestCount_stepper_minus').click();
  await goOn();
  await shown('Vehicle details').waitFor();
  await goOn();
  await shown('1 guest').waitFor();

  const total = await page
    .getByText(/^\$\d+\.\d\d$/)
    .last()
    .textContent();
  await pay('Asks first');
  await page.getByRole('dialog').getByText('Test bank').waitFor();
  // While the bank asks there is no way out.
  await page.evaluate(() => history.back());
  await page.getByRole('button', { name: 'Approve' }).click();

  await shown('Booking complete!').waitFor();
  await shown('RV Site with Hookups, Standard').waitFor();
  await shown(String(total)).waitFor();
  await page.goBack();
  await shown('Booking complete!').waitFor();
  await button('Done').click();
  await shown('Instant Book').waitFor();
  expect(page.url()).toContain('/camping/');
});

test('after a refused card a good one pays', async () => {
  await openCheckout();
  await pay('Refused');
  await page.getByText('Please verify the card details').waitFor();
  await button('Review Card Info').click();
  await pay('Accepted');
  await shown('Booking complete!').waitFor();
  expect(await statusesOf('POST', /confirm$/)).toEqual([402, 200]);
});

test('nothing is paid that was not saved, and a lost booking is caught up without a second charge', async () => {
  await openCheckout();
  await takeNext('PATCH', 'reservations/*', loseRequest);
  await pay('Accepted');
  await page.getByText('no network connection').waitFor();
  expect(await statusesOf('POST', /confirm$/)).toEqual([]);

  await takeNext('POST', 'reservation-requests', loseRequest);
  await pressAgain('Confirm and Pay');
  await page.getByText('We were unable to process your payment.').waitFor();
  // The server hears the next one, but its answer is lost.
  await takeNext('POST', 'reservation-requests', loseAnswer);
  await button('Resubmit Payment').click();
  await page.getByText('We were unable to process your payment.').waitFor();
  await button('Review Card Info').click();
  await pressAgain('Confirm and Pay');
  await shown('Booking complete!').waitFor();
  expect(await statusesOf('POST', /confirm$/)).toEqual([200]);
});

test('a paid stay does not change, and whoever left before it was booked finds the receipt', async () => {
  await openCheckout();
  await takeNext('POST', 'reservation-requests', loseRequest);
  await pay('Accepted');
  await button('Review Card Info').click();
  await button('Edit Dates').click();
  await shown('This stay is already paid for').waitFor();

  await page.goto(PLACE);
  await page.getByTestId('reservation_Instant Book').click();
  await shown('Booking complete!').waitFor();
  await page.getByText(/^QV-/).waitFor();
  await button('Done').click();
  await shown('Instant Book').waitFor();
  expect(await statusesOf('POST', /confirm$/)).toEqual([200]);
});

test('who signs in only on the way finds the stay paid for before; another user does not', async () => {
  await openCheckout();
  await takeNext('POST', 'reservation-requests', loseRequest);
  await pay('Accepted');
  await button('Review Card Info').waitFor();

  const bookAs = async (email: string) => {
    await page.goto(PLACE);
    await waitForApp(page);
    await page.evaluate(async () => {
      const { logout } = await quarvel.signOut();
      await quarvel.store.dispatch(logout());
      await quarvel.persistor.flush();
    });
    await page.goto(PLACE);
    await page.getByTestId('reservation_Instant Book').click();
    await chooseDates(9, 11);
    await goOn();
    await signIn(email);
  };
  await bookAs('member@quarvel.test');
  await shown('Tent Site').waitFor();
  await goOn();
  await shown('Guest details').waitFor();
  expect(await statusesOf('POST', /reservation-requests$/)).toEqual([]);

  await bookAs('camper@quarvel.test');
  await shown('You had already paid for a stay here').waitFor();
  await button('Okay').click();
  await page.getByText(/^QV-/).waitFor();
  await button('Done').click();
  await shown('Instant Book').waitFor();
  expect(await statusesOf('POST', /confirm$/)).toEqual([200]);
});

test('new dates ask for a site again, and leaving asks first', async () => {
  await openCheckout();
  await button('Edit Dates').click();
  await page.getByTestId('reservation_dates').click();
  await chooseDates(9, 11);
  await takeNext('PATCH', 'reservations/*', (route) =>
    route.fulfill({ status: 422, json: { errors: [{ detail: 'These dates are taken.' }] } }),
  );
  await goOn();
  await shown('These dates are taken.').waitFor();
  expect(await page.getByText('Starting at').count()).toBe(0);
  await goOn();
  await shown('Guest details').waitFor();

  await page.goBack();
  await button('Cancel').click();
  await shown('Guest details').waitFor();
  await page.getByLabel('Back', { exact: true }).locator('visible=true').last().click();
  await button('Exit').click();
  await shown('Instant Book').waitFor();
});
