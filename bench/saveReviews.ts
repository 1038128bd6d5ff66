import groupBy from 'lodash/groupBy';
import keyBy from 'lodash/keyBy';
import type { Page } from 'playwright-core';
import type { TestDoor } from '../src/app/testDoor';
import { updateActiveModels, updateModelsById } from '../src/store/models/modelActions';

declare const quarvel: TestDoor;

/** Leaves on the device what a camper has seen in years: `count` reviews of 900 places. */
export async function saveReviews(page: Page, count: number) {
  const lastFetchedAt = Date.now();
  const reviews = Array.from({ length: count }, (_, index) => ({
    id: String(index + 1),
    type: 'reviews',
    lastFetchedAt,
    rating: 1 + (index % 5),
    title: `A quiet night by the creek ${index}`,
    body: 'Level sites, clean water and a sky full of stars. The road in is rough after rain. '.repeat(3),
    authorId: String(index % 300),
    subjectId: String(index % 900),
  }));
  const idsByPlace = Object.fromEntries(
    Object.entries(groupBy(reviews, 'subjectId')).map(([placeId, list]) => [
      placeId,
      list.map(({ id }) => id),
    ]),
  );
  await page.evaluate(
    async ([models, lists]) => {
      quarvel.store.dispatch(models);
      quarvel.store.dispatch(lists);
      await quarvel.persistor.flush();
    },
    [
      updateModelsById({ reviews: keyBy(reviews, 'id') }),
      updateActiveModels({ reviews: { campgrounds: idsByPlace } }),
    ] as const,
  );
}
