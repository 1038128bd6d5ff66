import type { JoinedListItem } from '@/store/models/selectors';
import { type ListItemsAction, listItemsReducer } from './listItemsReducer';

/** "5:lake" is item 5 of the campground "lake"; "5:lake!" has a note. */
const toItem = (text: string): JoinedListItem => {
  const [id, place] = text.split(':');
  const campgroundId = place.replace('!', '');
  return {
    id,
    type: 'listItems',
    campgroundId,
    note: place.endsWith('!') ? 'Bring wood' : null,
    meta: { campground: { id: campgroundId, type: 'campgrounds', name: campgroundId } },
  };
};
const toItems = (text: string) => text.split(' ').filter(Boolean).map(toItem);
const toText = (items: JoinedListItem[]) =>
  items.map(({ id, campgroundId, note }) => `${id}:${campgroundId}${note ? '!' : ''}`).join(' ');

const remove = (campgroundId: string): ListItemsAction => ({ type: 'DELETE', payload: { campgroundId } });
const putBack = (draftListItemId: string, newListItemId: string, campgroundId: string): ListItemsAction => ({
  type: 'CREATE',
  payload: { draftListItemId, newListItemId, campgroundId },
});
const note = (draftListItemId: string, text: string | null): ListItemsAction => ({
  type: 'UPDATE',
  payload: { draftListItemId, note: text },
});
const stored = (items: string): ListItemsAction => ({
  type: 'SYNC',
  payload: { listItems: toItems(items) },
});

test.each<[story: string, start: string, actions: ListItemsAction[], end: string]>([
  ['a removed item keeps its place', '1:a 2:b! 3:c', [remove('b')], '1:a 2:! 3:c'],
  [
    'and comes back there with its note',
    '1:a 2:b! 3:c',
    [remove('b'), putBack('2', '9', 'b')],
    '1:a 9:b! 3:c',
  ],
  ['a campground saved twice is removed twice', '1:a 2:b 3:a', [remove('a')], '1: 2:b 3:'],
  [
    'a note is written, emptied and deleted',
    '1:a! 2:b! 3:c',
    [note('1', ''), note('2', null), note('3', 'x')],
    '1:a 2:b 3:c!',
  ],
  ['what nobody has changes nothing', '1:a', [remove('x'), putBack('7', '8', 'x'), note('7', 'x')], '1:a'],
  ['items that arrive later show in the list’s order', '', [stored('3:c 2:b 1:a')], '3:c 2:b 1:a'],
  ['new ones join at their place', '3:c 1:a', [stored('4:d 3:c 2:b 1:a 0:z')], '4:d 3:c 2:b 1:a 0:z'],
  ['what went elsewhere goes here too', '3:c 2:b 1:a', [stored('3:c 1:a')], '3:c 1:a'],
  ['fresh records are taken', '1:a', [stored('1:a!')], '1:a!'],
  [
    'a removal shows before and after the server knows',
    '2:b 1:a',
    [remove('b'), stored('2:b 1:a!'), stored('1:a!')],
    '2: 1:a!',
  ],
  [
    'a restored item that the store tells of first is not shown twice',
    '3:c 2:b 1:a',
    [remove('b'), stored('3:c 1:a'), stored('9:b 3:c 1:a'), putBack('2', '9', 'b')],
    '3:c 9:b 1:a',
  ],
  [
    'an item keeps its place when it gets its id from the server',
    '3:c client_1:b 1:a',
    [stored('9:b 3:c 1:a')],
    '3:c 9:b 1:a',
  ],
  [
    'a failed removal brings the item back',
    '2:b 1:a',
    [remove('b'), stored('2:b 1:a'), putBack('2', '2', 'b')],
    '2:b 1:a',
  ],
])('%s', (_, start, actions, end) => {
  const initialItems = toItems(start);
  const reduce = listItemsReducer(initialItems);
  expect(toText(actions.reduce(reduce, initialItems))).toBe(end);
  expect(toText(initialItems)).toBe(start);
});
