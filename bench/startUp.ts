// Time from opening the page to the visible tab bar, with the saved store of a heavy user, against a page
// of the same framework that shows a single text.
import { spawnSync } from 'node:child_process';
import { chromium, type Page } from 'playwright-core';
import { APP_URL } from '../e2e/browser';
import { openMeasuredSite } from './measuredSite';

type MeasuredSite = Awaited<ReturnType<typeof openMeasuredSite>>;

const MODELS = 5000;
const ROUNDS = 9;
/** Browsers compile ahead for a page that they have seen a few times. */
const WARM_UP = 3;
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

/** Leaves a heavy user's data in the profile with which the site is visited. */
async function prepareProfile({ browser, profile }: MeasuredSite) {
  const context = await chromium.launchPersistentContext(profile, {
    ...browser,
    viewport: { width: 390, height: 844 },
  });
  const page = await context.newPage();
  await page.goto(APP_URL);
  await page.getByTestId('searchTab').waitFor();
  await page.waitForTimeout(2000);
  await page.goto(`${APP_URL}/favicon.ico`);
  await fillSavedStore(page);
  await context.close();
}

async function compare(app: MeasuredSite, plain: MeasuredSite, hasCaches: boolean) {
  const times = { app: [] as number[], plain: [] as number[] };
  for (let round = -WARM_UP; round < ROUNDS; round++) {
    const [appMs, plainMs] = [await app.visit(hasCaches), await plain.visit(hasCaches)];
    if (round < 0) continue;
    times.app.push(appMs);
    times.plain.push(plainMs);
  }
  const [appMs, plainMs] = [median(times.app), median(times.plain)];
  const visit = hasCaches ? 'a later visit' : 'the first visit after an update';
  console.log(
    `start-up with ${MODELS} saved models, ${visit}: ${(appMs / plainMs).toFixed(1)} times a one-text page (${appMs.toFixed(0)} / ${plainMs.toFixed(0)} ms)`,
  );
}

export async function benchStartUp() {
  buildPlainPage();
  const app = await openMeasuredSite('dist/web');
  const plain = await openMeasuredSite(PLAIN_BUILD);
  try {
    await prepareProfile(app);
    await compare(app, plain, false);
    await compare(app, plain, true);
  } finally {
    await plain.close();
    await app.close();
  }
}
