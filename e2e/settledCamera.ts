import type { Page } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';
import { waitASecond } from './waitASecond';

declare const quarvel: TestDoor;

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
