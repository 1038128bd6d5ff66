// What a small change costs with 20,000 reviews saved, against the same with nothing saved: processor time of the
// page's main thread.
import type { Page } from 'playwright-core';
import { APP_URL, openApp, type TestApp } from '../e2e/browser';
import { waitForApp } from '../e2e/offline';
import type { TestDoor } from '../src/app/testDoor';
import { median } from './report';
import { saveReviews } from './saveReviews';

declare const quarvel: TestDoor;

const REVIEWS = 20_000;
const ROUNDS = 31;
const PLACE_ID = '901';

const changes = {
  'one list changes, until it is saved': {
    limit: 6,
    make: (page: Page, round: number) =>
      page.evaluate(async (title) => {
        const list = { id: '1', type: 'lists', title };
        quarvel.store.dispatch({ type: 'UPDATE_MODELS_BY_ID', payload: { models: { lists: { 1: list } } } });
        await quarvel.persistor.flush();
      }, `Summer ${round}`),
  },
  'one user arrives, until the next frame': {
    limit: 2,
    make: (page: Page, round: number) =>
      page.evaluate(
        async (id) => {
          const users = { [id]: { id, type: 'users', name: 'Nora' } };
          quarvel.store.dispatch({ type: 'UPDATE_MODELS_BY_ID', payload: { models: { users } } });
          await new Promise(requestAnimationFrame);
        },
        `${1000 + round}`,
      ),
  },
};

/** A place's page, which shows reviews, photos and users. */
async function openPlace(app: TestApp, savedReviews: number) {
  const page = await app.newPage();
  await page.goto(APP_URL);
  await waitForApp(page);
  if (savedReviews) await saveReviews(page, savedReviews);
  await page.goto(`${APP_URL}/camping/${PLACE_ID}`);
  await page.getByTestId('campground_overview').waitFor();
  await page.waitForLoadState('networkidle');

  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable');
  return {
    page,
    async getProcessorMs() {
      const { metrics } = await devtools.send('Performance.getMetrics');
      return Number(metrics.find(({ name }) => name === 'ThreadTime')?.value) * 1000;
    },
  };
}

async function run() {
  const app = await openApp();
  try {
    const places = [await openPlace(app, 0), await openPlace(app, REVIEWS)];
    for (const [what, { limit, make }] of Object.entries(changes)) {
      const times: number[][] = [[], []];
      for (let round = 0; round < ROUNDS; round++) {
        for (const [index, { page, getProcessorMs }] of places.entries()) {
          const before = await getProcessorMs();
          await make(page, round);
          times[index].push((await getProcessorMs()) - before);
          await page.evaluate(() => quarvel.persistor.flush());
        }
      }
      const [withNothing, withReviews] = times.map(median);
      const ratio = withReviews / withNothing;
      if (!(ratio <= limit)) process.exitCode = 1;
      console.log(
        `${what}: ${ratio.toFixed(1)} times with ${REVIEWS} reviews saved (${withReviews.toFixed(1)} / ${withNothing.toFixed(1)} ms; at most ${limit})`,
      );
    }
  } finally {
    await app.close();
  }
}

run();
