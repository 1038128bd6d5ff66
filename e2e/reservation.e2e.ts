import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import type { Page, Route } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';
import { APP_URL, openApp, type TestApp } from './browser';
import { logIn } from './logIn';
import { waitForApp } from './offline';
import { waitASecond } from './waitASecond';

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

/** The server fails to book what is paid, until the faults are deleted. */
const failToBook = () =>
  askBackend('faults', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ path: 'reservation-requests', status: 503 }),
  });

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

/** Fills in everything but the card. */
async function fillInStay() {
  await page.getByTestId('reservation_Instant Book').click();
  await chooseDates(4, 6);
  await goOn();
  await shown('Tent Site').waitFor();
  await goOn();
  await fillInGuests();
}

async function openCheckout() {
  await page.goto(PLACE);
  await waitForApp(page);
  await logIn(page);
  await fillInStay();
  await button('Confirm and Pay').waitFor();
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

test('on a phone that lies on its side two weeks of days to come show, also across the end of a month', async () => {
  await page.clock.setFixedTime(new Date(2027, 2, 26, 12));
  await page.setViewportSize({ width: 844, height: 390 });
  await page.goto(PLACE);
  await button('Instant Book').click();
  const lastDay = page.getByTestId('day_2027-04-09');
  await lastDay.waitFor();
  const [day, bar] = await Promise.all([lastDay.boundingBox(), button('Next').boundingBox()]);
  expect(Number(day?.y) + Number(day?.height)).toBeLessThan(Number(bar?.y));
});

test('an answer that comes after the camper has left opens nothing', async () => {
  await page.goto(PLACE);
  await waitForApp(page);
  let answer: () => unknown = () => undefined;
  const asked = new Promise<void>((resolve) => {
    void takeNext('POST', 'reservations', async (route) => {
      answer = () => route.fallback();
      resolve();
    });
  });
  await button('Instant Book').click();
  await asked;
  await page.getByLabel('Back', { exact: true }).locator('visible=true').last().click();
  await page.waitForURL(/search$/);
  const answered = page.waitForResponse(/reservations$/);
  await answer();
  await answered;
  await page.waitForTimeout(500);
  expect(await page.getByText('CHECK OUT').locator('visible=true').count()).toBe(0);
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
  await shown('Paid, but not booked yet').waitFor();
  // The server hears the next one, but its answer is lost.
  await takeNext('POST', 'reservation-requests', loseAnswer);
  await button('Close').click();
  await pressAgain('Confirm and Pay');
  await shown('Booking complete!').waitFor();
  expect(await statusesOf('POST', /confirm$/)).toEqual([200]);
});

test('a paid stay does not change, and whoever leaves before it is booked is told, then and at the next start', async () => {
  await openCheckout();
  await failToBook();
  await pay('Accepted');
  await button('Close').click();
  await button('Edit Dates').click();
  await shown('Paid, but not booked yet').waitFor();
  await button('Finish Booking').click();
  await shown('Paid, but not booked yet').waitFor();
  await button('Close').click();
  await page.goBack();
  await page.getByText(/You have paid \$\d+\.\d\d for your stay at Juniper Bend Camp/).waitFor();
  await button('Exit').click();
  await shown('Instant Book').waitFor();
  await button('Instant Book').click();
  await shown('Paid, but not booked yet').waitFor();

  await askBackend('faults', { method: 'DELETE' });
  await page.goto(PLACE);
  await shown('Your stay is booked').waitFor();
  await button('See Receipt').click();
  await page.getByText(/^QV-/).waitFor();
  await button('Done').click();
  await shown('Instant Book').waitFor();
  expect(await statusesOf('POST', /confirm$/)).toEqual([200]);
});

test('a slow payment that a reload has cut off is waited for, not made again', async () => {
  await openCheckout();
  let arrive: () => Promise<unknown> = async () => undefined;
  const leaving = new Promise<void>((resolve) => {
    void page.route('**/confirm', (route) => {
      const { pathname } = new URL(route.request().url());
      const body = route.request().postData();
      const headers = { 'Content-Type': 'application/json' };
      arrive = () => fetch(`${app.backend.listeningOrigin}${pathname}`, { method: 'POST', headers, body });
      resolve();
    });
  });
  await pay('Accepted');
  await leaving;
  await page.goto(PLACE);
  await fillInStay();
  await pay('Accepted');
  await shown('We’re still checking your payment').waitFor();
  await arrive();
  await button('Check Again').click();
  await page.getByText(/^QV-/).waitFor();
  expect(await statusesOf('POST', /confirm$/)).toEqual([200]);
});

test('who leaves the page of the bank can decline there later, and then pay otherwise', async () => {
  await openCheckout();
  await pay('Asks first');
  await page.getByRole('dialog').getByText('Test bank').waitFor();
  await page.goto(PLACE);
  await shown('Your bank is waiting for your answer').waitFor();
  await button('Close').click();
  await button('Instant Book').click();
  await button('Answer Now').click();
  await page.getByRole('button', { name: 'Decline' }).click();
  await shown('Your card was not charged').waitFor();
  await button('Okay').click();
  await fillInStay();
  await pay('Accepted');
  await shown('Booking complete!').waitFor();
  expect(await statusesOf('POST', /confirm$/)).toEqual([200, 402, 200]);
});

test('after a lost answer to the charge the stay does not change, and no other sum is paid', async () => {
  await openCheckout();
  await page.route('**/provider/payments/**', (route) =>
    route.request().method() === 'POST' ? loseAnswer(route) : route.abort(),
  );
  await pay('Accepted');
  await shown('We’re still checking your payment').waitFor();
  await button('Close').click();
  await button('Edit Dates').click();
  await shown('We’re still checking your payment').waitFor();
  await page.unroute('**/provider/payments/**');
  await button('Check Again').click();
  await shown('Booking complete!').waitFor();
  expect(await statusesOf('POST', /confirm$/)).toEqual([200]);
});

test('who signs in only on the way hears of the stay paid for before; another user does not', async () => {
  await openCheckout();
  await page.route('**/reservation-requests', loseRequest);
  await pay('Accepted');
  await button('Close').click();

  const bookAs = async (email: string) => {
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

  await page.unroute('**/reservation-requests');
  await bookAs('camper@quarvel.test');
  await shown('Your stay is booked').waitFor();
  await button('See Receipt').click();
  await page.getByText(/^QV-/).waitFor();
  await button('Done').click();
  await shown('Instant Book').waitFor();
  expect(await statusesOf('POST', /confirm$/)).toEqual([200]);
});

test('whose session ends at the dates signs in, and goes on with them', async () => {
  await page.goto(PLACE);
  await waitForApp(page);
  await logIn(page);
  await page.getByTestId('reservation_Instant Book').click();
  await chooseDates(4, 6);
  await askBackend('token-expiry', { method: 'POST' });
  await page.route('**/oauth/token', (route) => route.fulfill({ status: 401 }), { times: 1 });
  await goOn();
  await signIn('camper@quarvel.test');
  await shown('Tent Site').waitFor();
  await goOn();
  await shown('Guest details').waitFor();
});

test('who has to sign in again at the checkout goes on paying, and another user finds nothing of it', async () => {
  await openCheckout();
  await askBackend('token-expiry', { method: 'POST' });
  await page.route('**/oauth/token', (route) => route.fulfill({ status: 401 }), { times: 1 });
  await pay('Accepted');
  await signIn('camper@quarvel.test');
  await shown('Booking complete!').waitFor();
  expect(await statusesOf('POST', /confirm$/)).toEqual([200]);
  // Whoever is gone before the receipt could be seen hears of the stay again.
  await waitASecond(page);

  const signInAsNext = async () => {
    await page.evaluate(async () => {
      const { endSession } = await quarvel.signOut();
      await quarvel.store.dispatch(endSession(false));
    });
    await logIn(page, 'member@quarvel.test');
    await shown('ORVO Benefits').waitFor();
  };
  await signInAsNext();
  expect(await page.getByText('Booking complete!').count()).toBe(0);

  await openCheckout();
  await page.goBack();
  await button('Exit').waitFor();
  await signInAsNext();
  for (const text of ['Exit', 'Confirm and Pay']) expect(await page.getByText(text).count()).toBe(0);
});

test('a site stays chosen until the dates change, and leaving asks first', async () => {
  await openCheckout();
  const chosen = page.getByRole('radio', { checked: true }).locator('visible=true');
  await button('Edit Site').click();
  await page.getByTestId('accommodation_RV Site with Hookups').click();
  await page.getByTestId('reservation_dates').click();
  await goOn();
  await shown('Guest details').waitFor();
  await button('Back').click();
  expect(await chosen.getAttribute('data-testid')).toBe('accommodation_RV Site with Hookups');

  await page.getByTestId('reservation_dates').click();
  await chooseDates(9, 9);
  await goOn();
  await shown('Please choose your check-out date too').waitFor();
  await chooseDates(9, 11);
  await takeNext('PATCH', 'reservations/*', (route) =>
    route.fulfill({ status: 422, json: { errors: [{ detail: 'These dates are taken.' }] } }),
  );
  await goOn();
  await shown('These dates are taken.').waitFor();
  expect(await page.getByText('Starting at').count()).toBe(0);
  await goOn();
  await shown('Tent Site').waitFor();
  expect(await chosen.count()).toBe(0);
  await goOn();
  await shown('Please choose a site').waitFor();
  await shown('Tent Site').click();
  await goOn();
  await shown('Guest details').waitFor();

  await page.goBack();
  await button('Cancel').click();
  await shown('Guest details').waitFor();
  await page.getByLabel('Back', { exact: true }).locator('visible=true').last().click();
  await button('Exit').click();
  await shown('Instant Book').waitFor();
});
