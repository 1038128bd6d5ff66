import type { Page } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';

declare const quarvel: TestDoor;

/** A second in which the page has drawn: on a busy machine things move late, and a map tells even later where it is. */
export const waitASecond = (page: Page) =>
  page.evaluate(async () => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    for (let frame = 0; frame < 10; frame += 1) await new Promise(requestAnimationFrame);
  });

/** Where a map has come to rest. */
export async function settledCamera(page: Page, mapKey = 'search_tab') {
  const read = () =>
    page.evaluate((key) => {
      const { zoomLevel = 0, coordinates } = quarvel.store.getState().map[key] ?? {};
      return coordinates && { zoomLevel, coordinates };
    }, mapKey);
  let last: Awaited<ReturnType<typeof read>>;
  // The store learns of a move when it has ended.
  await waitASecond(page);
  let camera = await read();
  do {
    last = camera;
    await waitASecond(page);
    camera = await read();
  } while (!camera || JSON.stringify(last) !== JSON.stringify(camera));
  return camera;
}
