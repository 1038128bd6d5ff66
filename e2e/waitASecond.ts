import type { Page } from 'playwright-core';

/** A second in which the page has drawn: on a busy machine things move late, and a map tells even later where it is. */
export const waitASecond = (page: Page) =>
  page.evaluate(async () => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    for (let frame = 0; frame < 10; frame += 1) await new Promise(requestAnimationFrame);
  });
