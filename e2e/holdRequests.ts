import type { BrowserContext, Page } from 'playwright-core';

/** Keeps the page's requests waiting until the test lets them go: a set delay ends too early on a busy machine. */
export async function holdRequests(page: Page | BrowserContext, method: string, url: RegExp) {
  let release = () => {};
  const gate = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(url, async (route) => {
    if (route.request().method() === method) await gate;
    await route.fallback().catch(() => undefined);
  });
  return release;
}
