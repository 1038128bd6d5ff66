// Time from opening the page to the visible tab bar, with the saved store of a heavy user, against a page
// of the same framework that shows a single text.
import { spawnSync } from 'node:child_process';
import type { Page } from 'playwright-core';
import { createServer } from '../backend/server';
import { APP_URL, openApp } from '../e2e/browser';

const MODELS = 5000;
const ROUNDS = 9;
const LIMIT = 3;
const PLAIN_BUILD = 'dist/plain';

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

function buildPlainPage() {
  const { status } = spawnSync(
    'npx',
    ['expo', 'export', '-p', 'web', '--output-dir', `../../${PLAIN_BUILD}`],
    {
      cwd: 'bench/plain',
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    },
  );
  if (status !== 0) throw new Error('The plain page could not be built.');
}

/** From the start of the navigation to the first frame with the tab bar, by the page's own clock. */
async function timeToTabBar(page: Page, url: string) {
  await page.goto('about:blank');
  await page.goto(url, { waitUntil: 'commit' });
  const seen = await page.waitForFunction(
    () => document.querySelector('[data-testid="searchTab"]')?.checkVisibility() && performance.now(),
    undefined,
    { polling: 'raf' },
  );
  return Number(await seen.jsonValue());
}

/** Puts the models of a user who has seen a lot into the saved store. */
function fillSavedStore(page: Page) {
  return page.evaluate(async (count) => {
    const lastFetchedAt = Date.now();
    const reviews = Object.fromEntries(
      Array.from({ length: count }, (_, index) => [
        String(index + 1),
        {
          id: String(index + 1),
          type: 'reviews',
          lastFetchedAt,
          rating: 1 + (index % 5),
          title: `A quiet night by the creek ${index}`,
          body: 'Level sites, clean water and a sky full of stars. The road in is rough after rain. '.repeat(
            3,
          ),
          authorId: String(index % 300),
          subjectId: String(index % 900),
        },
      ]),
    );
    const models = { modelsById: { reviews }, activeModelIds: {}, modelMeta: {} };
    const names = (await indexedDB.databases()).map(({ name }) => name as string);
    for (const name of names) {
      const database = await new Promise<IDBDatabase>((resolve, reject) => {
        const request = indexedDB.open(name);
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
      if (!database.objectStoreNames.contains('keyValue')) continue;
      await new Promise((resolve, reject) => {
        const write = database.transaction('keyValue', 'readwrite');
        write.objectStore('keyValue').put(JSON.stringify(models), 'root:models');
        write.oncomplete = resolve;
        write.onerror = reject;
      });
      database.close();
      return;
    }
    throw new Error('The saved store was not found.');
  }, MODELS);
}

export async function benchStartUp() {
  buildPlainPage();
  const app = await openApp();
  const plain = await createServer({ webRoot: PLAIN_BUILD });
  const plainUrl = await plain.listen({ port: 0, host: '127.0.0.1' });
  try {
    await timeToTabBar(app.page, APP_URL);
    await app.page.waitForTimeout(1000);
    await app.page.goto(`${APP_URL}/favicon.ico`);
    await fillSavedStore(app.page);
    const times = { app: [] as number[], plain: [] as number[] };
    for (let round = 0; round < ROUNDS; round++) {
      times.app.push(await timeToTabBar(app.page, APP_URL));
      times.plain.push(await timeToTabBar(app.page, plainUrl));
    }
    const [appMs, plainMs] = [median(times.app), median(times.plain)];
    const ratio = appMs / plainMs;
    console.log(
      `start-up with ${MODELS} saved models: ${ratio.toFixed(1)} times a one-text page (${appMs.toFixed(0)} / ${plainMs.toFixed(0)} ms; at most ${LIMIT})`,
    );
    return ratio <= LIMIT;
  } finally {
    await plain.close();
    await app.close();
  }
}
