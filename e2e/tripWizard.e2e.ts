import type { Page } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';
import { APP_URL, openApp, type TestApp } from './browser';
import { holdRequests } from './holdRequests';
import { logIn } from './logIn';

declare const quarvel: TestDoor;

jest.setTimeout(180_000);

let app: TestApp;
beforeAll(async () => {
  app = await openApp({ places: 2000 });
});
afterAll(() => app.close());

/** Screens beneath stay in the page. */
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).locator('visible=true').last();
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).locator('visible=true').last();
const input = (page: Page) => page.getByRole('textbox').locator('visible=true').last();

/** Goes on once the step is there: its button looks like that of the step before. */
async function next(page: Page, question: string) {
  await shown(page, 'Continue').click();
  await shown(page, question).waitFor();
}

async function choosePlace(page: Page, field: RegExp, name: string) {
  await button(page, field).click();
  await input(page).fill(name);
  await shown(page, new RegExp(`^${name}$`)).click();
  await button(page, new RegExp(`, ${name}`)).waitFor();
}

async function openWizard() {
  const page = await app.newPage({
    geolocation: { latitude: 44.05, longitude: -121.3 },
    permissions: ['geolocation'],
  });
  await page.goto(`${APP_URL}/trips/create`);
  await shown(page, 'Recommended Trip').waitFor();
  return page;
}

test('who is signed out builds a recommended trip, signs in for it, and finds it in the Trips tab', async () => {
  const page = await openWizard();
  await next(page, 'Pick a trip shape.');
  await shown(page, 'Continue').click();
  await shown(page, 'Destination is required.').waitFor();
  await choosePlace(page, /^Start Location/, 'Bend');
  await choosePlace(page, /^Destination/, 'Boise');
  await next(
    page,
    'Do you want to stop based on time (hours between stops) or distance (miles between stops)?',
  );
  await next(page, 'How far do you want to drive between stops?');
  await input(page).fill('3');
  await next(page, 'How much do you want to spend at each campground?');
  await next(page, 'What kind of vehicle are you driving?');
  await button(page, /^Fuel Type/).click();
  await shown(page, 'Diesel').click();
  await button(page, 'Fuel Type, Diesel').waitFor();
  await next(page, 'What should we avoid when building your route?');
  await next(page, "We're ready to build your trip! All it needs is a name.");
  await input(page).fill('Over the high desert');
  await shown(page, 'Build My Trip').click();

  await shown(page, 'Sign In').click();
  await page.getByRole('textbox', { name: 'Email' }).last().fill('new@quarvel.test');
  await page.getByRole('textbox', { name: 'Password' }).last().fill('campfire');
  await button(page, 'Sign In').click();
  await shown(page, 'Explore My Trip').click();
  await button(page, 'Back').click();
  await shown(page, 'Over the high desert').waitFor();
  expect(new URL(page.url()).pathname).toBe('/trips');
  expect(app.errors).toEqual([]);
});

test('a trip that could not be saved stays in the wizard, and the next try saves it once, also when left', async () => {
  const page = await openWizard();
  await logIn(page);
  await shown(page, 'Blank Trip').click();
  await next(page, 'Pick a trip shape.');
  await shown(page, 'Round Trip').click();
  await choosePlace(page, /^Start & End Location/, 'Bend');
  await choosePlace(page, /^Stop/, 'Eugene');
  await next(page, 'What kind of vehicle are you driving?');
  await next(page, 'What should we avoid when building your route?');
  await next(page, "We're ready to build your trip! All it needs is a name.");
  await input(page).fill('There and back');

  await fetch(`${app.backend.listeningOrigin}/__test/faults`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ method: 'POST', path: 'waypoints', times: 1, status: 500 }),
  });
  await shown(page, 'Build My Trip').click();
  await shown(page, 'Unable to Save Trip').waitFor();
  await shown(page, 'Got It').click();
  const release = await holdRequests(page, 'POST', /waypoints/);
  await shown(page, 'Build My Trip').click();
  const overlay = shown(page, 'Finding the best camping along your route....');
  await overlay.waitFor();
  await page.goBack();
  await page
    .getByText("We're ready to build your trip! All it needs is a name.")
    .waitFor({ state: 'detached' });
  expect(await overlay.isVisible()).toBe(true);
  release();
  await button(page, 'Trip Options').waitFor();
  await button(page, 'Back').click();
  await shown(page, 'Plan a Trip').waitFor();
  await shown(page, 'There and back').waitFor();
  expect(await page.getByText('There and back', { exact: true }).locator('visible=true').count()).toBe(1);
});

test('who has left the wizard while the trip is being built stays where he is, and hears of it', async () => {
  const page = await openWizard();
  await logIn(page);
  await shown(page, 'Blank Trip').click();
  await next(page, 'Pick a trip shape.');
  await choosePlace(page, /^Start Location/, 'Bend');
  await choosePlace(page, /^Destination/, 'Eugene');
  await next(page, 'What kind of vehicle are you driving?');
  await next(page, 'What should we avoid when building your route?');
  await next(page, "We're ready to build your trip! All it needs is a name.");
  await input(page).fill('Over the pass');
  const release = await holdRequests(page, 'POST', /waypoints/);
  await shown(page, 'Build My Trip').click();
  await shown(page, 'Finding the best camping along your route....').waitFor();
  await page.evaluate(() => quarvel.navigation.navigate('Root', { screen: 'Alerts' }));
  await shown(page, 'Finding the best camping along your route....').waitFor({ state: 'detached' });
  release();
  await shown(page, 'Over the pass is ready.').waitFor();
  expect(new URL(page.url()).pathname).not.toContain('trips');
  await shown(page, 'View My Trip').click();
  await button(page, 'Trip Options').waitFor();
  expect(new URL(page.url()).pathname).toContain('/trips/summary/');
});
