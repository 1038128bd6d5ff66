import { applyChanges, type Dictionary, findChanges } from './changes';

const copy = <T>(value: T): T => JSON.parse(JSON.stringify(value));
const change = (slices: Dictionary, update: (copy: never) => void) => {
  const changed = copy(slices);
  update(changed as never);
  return changed;
};

const before = {
  models: { reviews: { 5: { body: 'Calm', rating: 4 }, 7: { body: 'Loud' } }, ids: ['5', '7'] },
  packs: [
    { id: 'a', status: 'inProgress', percentage: 10 },
    { id: 'b', status: 'paused' },
  ],
  session: { session: { userId: '1' } as object | null },
};
type Slices = typeof before & { models: Record<string, unknown> };
type Update = (slices: Slices) => void;

test.each<[string, Update, number]>([
  ['a changed field', ({ models }) => Object.assign(models.reviews[5], { rating: 2 }), 1],
  ['what is gone', ({ models }) => void Reflect.deleteProperty(models.reviews, '7'), 1],
  ['a new record', ({ models }) => Object.assign(models.reviews, { 9: { body: 'New' } }), 1],
  ['a list without ids', ({ models }) => void models.ids.reverse(), 1],
  ['one of several records', ({ packs }) => Object.assign(packs[0], { percentage: 20 }), 1],
  [
    'a record less and one more',
    ({ packs }) => void packs.splice(0, 1, ...packs.splice(1), { id: 'c', status: 'x' }),
    2,
  ],
  ['another order', ({ packs }) => void packs.reverse(), 4],
  ['a record on top', ({ packs }) => void packs.unshift({ id: 'c', status: 'x' }), 5],
  ['nothing', () => undefined, 0],
])('%s is told, and nothing else', (_, update, count) => {
  const after = change(before, update);
  const changes = copy(findChanges(before, after));
  expect(changes).toHaveLength(count);
  expect(applyChanges(before, changes)).toEqual(after);
});

test.each<[string, Update, Update, Update]>([
  [
    'different fields of a record',
    ({ models }) => Object.assign(models.reviews[5], { rating: 2 }),
    ({ models }) => Object.assign(models.reviews[5], { body: 'Windy' }),
    ({ models }) => Object.assign(models.reviews[5], { rating: 2, body: 'Windy' }),
  ],
  [
    'the same new collection',
    ({ models }) => Object.assign(models, { lists: { 1: { title: 'Coast' } } }),
    ({ models }) => Object.assign(models, { lists: { 2: { title: 'Desert' } } }),
    ({ models }) => Object.assign(models, { lists: { 1: { title: 'Coast' }, 2: { title: 'Desert' } } }),
  ],
  [
    'a record that the other one has deleted',
    ({ models }) => void Reflect.deleteProperty(models.reviews, '7'),
    ({ models }) => Object.assign(models.reviews[7], { body: 'Windy' }),
    ({ models }) => void Reflect.deleteProperty(models.reviews, '7'),
  ],
  [
    'the session that the other one has ended',
    ({ session }) => Object.assign(session, { session: null }),
    ({ session }) => Object.assign(session.session ?? {}, { authToken: 'new' }),
    ({ session }) => Object.assign(session, { session: null }),
  ],
  [
    'a download that the other one has paused',
    ({ packs }) => Object.assign(packs[0], { status: 'paused' }),
    ({ packs }) => Object.assign(packs[0], { percentage: 20 }),
    ({ packs }) => Object.assign(packs[0], { status: 'paused', percentage: 20 }),
  ],
])('two tabs change %s', (_, one, other, both) => {
  const original = copy(before);
  const changes = [one, other].flatMap((update) => findChanges(before, change(before, update)));
  expect(applyChanges(before, copy(changes))).toEqual(change(before, both));
  expect(before).toEqual(original);
});

test('a record that is not written yet moves behind those of another tab, and brings none of them back', () => {
  const [ours, theirs] = ['c', 'd'].map((id) =>
    change(before, ({ packs }: Slices) => void packs.push({ id, status: 'x' })),
  );
  const here = applyChanges(ours, [...findChanges(before, theirs), ...findChanges(before, ours)]);
  // Meanwhile the other tab has removed its record.
  expect(applyChanges(before, findChanges(theirs, here))).toEqual(ours);
});
