// Without a connection, with the database of 20,000 places on the device: a search by area, text and four filters
// against the same statements written by hand, and the start to the first results against the start online.
import type { BrowserContext } from 'playwright-core';
import { APP_URL, openApp } from '../e2e/browser';
import type { TestDoor } from '../src/app/testDoor';
import { report } from './report';

declare const quarvel: TestDoor;
declare const resultsShownAt: number;

const SEARCHES = 40;
const STARTS = 9;
const BOUNDS = { search: { limit: 2 }, start: { aim: 1, limit: 1.25 } };

/** Notes when the page first shows a number of results. */
const watchResults = `resultsShownAt = 0; (function look() {
  const texts = [...document.querySelectorAll('[dir=auto]')];
  const shown = texts.some((e) => /^[1-9]\\d* Results?$/.test(e.textContent) && e.checkVisibility());
  if (shown) resultsShownAt = performance.now();
  else requestAnimationFrame(look);
})()`;

/** A page that opens without a connection still calls itself online when only the debugger has cut it off. */
const reportOffline = "Object.defineProperty(navigator, 'onLine', { get: () => false })";

const signIn = `(async () => {
  const { login } = await quarvel.session();
  await quarvel.store.dispatch(login({ grantType: 'password', username: 'member@quarvel.test', password: 'campfire' }));
})()`;

/** Both take turns in the page. The answer of a search has its rows and their number. */
const timeSearches = `(async () => {
  const database = await quarvel.database();
  const query = await quarvel.offlineQueries();
  const ask = (path, params) => quarvel.store.dispatch(query(path, params));
  const search = { bbox: '-125,40,-115,48', accommodations: 'tent', access: 'drive-in', features: 'pets_allowed', rating: '3' };
  const byApp = async () => {
    const named = await ask('autocomplete/campgrounds', { q: 'lake', lat: 44.06, lon: -121.32 });
    const found = await ask('locations/search-results', { filter: { search } });
    return [Object.keys(named.data).length, found.data.data.length];
  };
  const where = "WHERE latitude BETWEEN 40 AND 48 AND longitude BETWEEN -125 AND -115 AND accommodation_tent = 't' AND access_drive = 't' AND pets_allowed = 't' AND rating >= 3";
  const byHand = async () => {
    const named = await database.exec("SELECT id, name, slug, latitude, longitude, region, rating, reviews_count FROM campgrounds WHERE id IN (SELECT id FROM campgrounds_fts WHERE name MATCH 'lake*') AND latitude BETWEEN 43.7 AND 44.42 AND longitude BETWEEN -121.82 AND -120.82 LIMIT 500");
    const [found] = await Promise.all([
      database.exec('SELECT id, latitude, longitude, price_high_cents, price_low_cents, rating, booking_method, claimed, name, photo_url, reviews_count, region, slug, partner, accommodation_cabin, accommodation_dispersed, accommodation_group, accommodation_horse, accommodation_rv, accommodation_standard, accommodation_tent, accommodation_tent_cabin, accommodation_yurt FROM campgrounds ' + where + ' ORDER BY rating DESC, reviews_count DESC LIMIT 1000'),
      database.exec('SELECT COUNT(id) FROM campgrounds ' + where),
    ]);
    return [named.length, found.length];
  };
  const times = { app: [], hand: [] };
  let counts;
  for (let round = -5; round < ${SEARCHES}; round++) {
    const start = performance.now();
    const app = await byApp();
    const middle = performance.now();
    const hand = await byHand();
    const end = performance.now();
    counts = { app, hand };
    if (round < 0) continue;
    times.app.push(middle - start);
    times.hand.push(end - middle);
  }
  return { times, counts };
})()`;

async function timeStart(context: BrowserContext, isOffline: boolean) {
  const page = await context.newPage();
  if (isOffline) await page.addInitScript(reportOffline);
  await context.setOffline(isOffline);
  await page.goto(APP_URL);
  await page.waitForFunction(() => resultsShownAt, undefined, { timeout: 60_000 });
  const ms = await page.evaluate(() => resultsShownAt);
  await page.waitForTimeout(1500);
  await page.close();
  return ms;
}

export async function benchOffline() {
  const app = await openApp({ places: 20_000 });
  try {
    const page = await app.newPage({
      serviceWorkers: 'allow',
      permissions: ['geolocation'],
      geolocation: { latitude: 44.06, longitude: -121.32 },
    });
    page.setDefaultTimeout(60_000);
    const context = page.context();
    await context.addInitScript(watchResults);
    await page.goto(APP_URL);
    await page.waitForFunction(() => resultsShownAt);
    await page.evaluate(signIn);
    await page.waitForFunction(() => quarvel.store.getState().database.database?.version);
    await page.waitForFunction(() => navigator.serviceWorker.controller);

    const { times, counts } = await page.evaluate<{
      times: Record<'app' | 'hand', number[]>;
      counts: Record<'app' | 'hand', number[]>;
    }>(timeSearches);
    if (counts.app.includes(0) || String(counts.app) !== String(counts.hand))
      throw new Error(`The searches differ: ${JSON.stringify(counts)}`);
    await page.close();
    const starts = { offline: [] as number[], online: [] as number[] };
    for (let round = -1; round < STARTS; round++) {
      const [online, offline] = [await timeStart(context, false), await timeStart(context, true)];
      if (round < 0) continue;
      starts.online.push(online);
      starts.offline.push(offline);
    }
    return [
      report('an offline search against the same by hand', times.app, times.hand, BOUNDS.search),
      report(
        'the start to the first results, offline against online',
        starts.offline,
        starts.online,
        BOUNDS.start,
      ),
    ].every(Boolean);
  } finally {
    await app.close();
  }
}
