import type { Page } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';

declare const quarvel: TestDoor;

/** Without this, Chromium calls itself online as soon as a page has come from the device. Gives a way back. */
export async function reportOffline(page: Page) {
  await page.addInitScript(() => {
    Object.defineProperty(navigator, 'onLine', { configurable: true, get: () => false });
  });
  return () =>
    page.evaluate(() => {
      Object.defineProperty(navigator, 'onLine', { get: () => true });
      window.dispatchEvent(new Event('online'));
    });
}

/**
 * Restarts the app without a connection. The browser would not even load the page then, as a phone does with an
 * installed app: so the page still comes, everything else is cut off, and the browser reports that it is offline.
 */
export async function restartOffline(page: Page) {
  let isCutOff = true;
  await page.route(/\/(api|ping|storage|edge)\b/, (route) =>
    isCutOff ? route.abort('internetdisconnected') : route.continue(),
  );
  const reportOnline = await reportOffline(page);
  await page.context().setOffline(false);
  await page.reload();
  return async function reconnect() {
    isCutOff = false;
    await reportOnline();
  };
}

/**
 * A browser fetches all screens, one after another, a moment after the start. Call this before the page opens, and what
 * it gives when the screens are needed.
 */
export function watchScreens(page: Page) {
  let hasBegun = false;
  let lastAt = 0;
  page.on('request', (request) => {
    // This picture comes before the screens.
    hasBegun ||= /\/offline[^/]*\.png/.test(request.url());
    if (request.resourceType() === 'script') lastAt = Date.now();
  });
  return async function waitForScreens() {
    while (!hasBegun || Date.now() - lastAt < 2000) await page.waitForTimeout(200);
  };
}

export async function waitForApp(page: Page) {
  // Beneath a page above the tabs it is hidden.
  await page.getByTestId('searchTab').waitFor({ state: 'attached' });
  await page.waitForFunction(() => quarvel.persistor.getState().bootstrapped);
}
