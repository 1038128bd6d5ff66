import type { Page, Route } from 'playwright-core';
import type { TestApp } from './browser';

/**
 * The server does the next thing that is asked for at this address, and the page doesn't hear of it. A fault of the
 * backend is no help: a browser repeats by itself what a lost connection has cut off.
 */
export function loseAnswer({ backend }: TestApp, page: Page, url: RegExp) {
  const answer = async (route: Route) => {
    const { pathname } = new URL(route.request().url());
    await route.fetch({ url: backend.listeningOrigin + pathname });
    await route.abort();
  };
  return page.route(url, answer, { times: 1 });
}
