import { connectFakeApi } from '@/actions/testing/createTestStore';
import { flush } from '@/actions/testing/FakeApi';
import { updateModelsById } from '@/store/models/modelActions';
import { saveToList } from './saveToList';

test.each([
  ['is not saved again when it turns out to be in the list', '908', []],
  ['is saved when it is not', '901', ['post list-items']],
])('a place chosen before the items of the list have come %s', async (_, campgroundId, writes) => {
  const { api, store } = connectFakeApi();
  const list = { id: '5', type: 'lists', authorId: '1', itemsCount: 1 } as const;
  store.dispatch(updateModelsById({ lists: { 5: list } }));
  store.dispatch(saveToList({ type: 'listItems', listId: '5', campgroundId }));
  await flush();

  const [exchange] = api.exchanges;
  expect(exchange.config.url).toMatch('lists/5/items');
  const attributes = { 'list-id': '5', 'campground-id': '908' };
  exchange.answer = { status: 200, body: { data: [{ id: '7', type: 'list-items', attributes }] } };
  exchange.settle();
  await flush();
  expect(api.exchanges.map(({ config }) => `${config.method} ${config.url}`)).toEqual(writes);
});
