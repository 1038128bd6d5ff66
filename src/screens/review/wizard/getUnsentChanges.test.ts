import { getUnsentChanges } from './getUnsentChanges';

const stored = { id: '1', type: 'reviews', rating: 4, title: 'Quiet', body: 'Rain', month: '3' } as const;

test.each([
  ['as it was sent', { rating: 4, title: 'Quiet ', body: 'Rain', month: '03' }, {}],
  [
    'mended before the next try',
    { title: 'Quiet nights', body: 'Rain', site: '12' },
    { title: 'Quiet nights', site: '12' },
  ],
  ['emptied', { title: 'Quiet', body: '' }, { body: '' }],
])('%s', (_, draft, changes) => {
  expect(getUnsentChanges(draft, stored)).toEqual(changes);
});
