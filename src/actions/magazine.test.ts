import { slicesReducer } from '@/store/slicesReducer';
import type { AppAction } from '@/store/types';
import { getMagazine, getRecentMagazineArticles } from './magazine';

const mockAnswer = jest.fn();
jest.mock('@/api/requests', () => ({ get: () => () => mockAnswer() }));

async function run(command: ReturnType<typeof getMagazine>) {
  let state = slicesReducer(undefined, { type: '' });
  const dispatch = (action: AppAction | typeof command): unknown => {
    if (typeof action === 'function') return action(dispatch as never, () => state, undefined);
    state = slicesReducer(state, action);
    return action;
  };
  await dispatch(command);
  return state.magazine;
}

test.each([
  ['a page', async () => ({ data: { content: { rendered: '<p>' } } }), { html: '<p>' }],
  ['an answer without content', async () => ({ data: '<html>' }), { html: '<html>' }],
  ['a failure', () => Promise.reject(new Error('offline')), undefined],
  ['no answer', async () => undefined, undefined],
])('stores %s', async (_what, answer, content) => {
  mockAnswer.mockImplementation(answer);
  const { links } = await run(getMagazine('/terms'));
  expect(links).toEqual(content ? { '/terms': { content, path: '/terms' } } : {});
});

test('stores articles with keys in camel case', async () => {
  mockAnswer.mockResolvedValue({ data: [{ featured_image: 'x' }] });
  const { articles } = await run(getRecentMagazineArticles());
  expect(articles.recent).toEqual([{ featuredImage: 'x' }]);
});
