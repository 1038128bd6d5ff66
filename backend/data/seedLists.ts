import { subDays } from 'date-fns/subDays';
import type { Database, SeedOptions } from '../database';
import { slugOf } from '../naming';
import type { Random } from '../random';

const lists: [title: string, description: string, test: string][] = [
  ['Summer by the lake', 'Places with a dock, a beach or at least a good rock to jump from.', 'lake'],
  ['Desert winters', 'When the rest of the country is scraping windshields.', 'desert'],
  ['Waves all night', 'Within earshot of the ocean.', 'coast'],
  ['High and cool', 'Above the heat, below the snow line.', 'mountain'],
  ['Someday', 'Saved from a hundred conversations around the fire.', 'river'],
];

const notes = [
  null,
  null,
  'Ask for a site on the upper loop.',
  'Go in September.',
  'Nora says bring the canoe.',
  'Check the road after rain.',
];

export function seedLists(db: Database, random: Random, { now }: SeedOptions): void {
  const owners = [...db.users.values()].slice(1, 9);
  for (const [position, owner] of owners.entries()) {
    for (const [title, description, scenery] of random.sample(lists, position < 2 ? 4 : 2)) {
      const createdAt = subDays(now, random.int(5, 500)).toISOString();
      const list = db.lists.put({
        id: db.nextId(),
        type: 'lists',
        title,
        description,
        photoUrl: null,
        itemsCount: 0,
        slug: `${slugOf(title)}-${owner.id}`,
        authorId: owner.id,
        createdAt,
      });
      const places = db.places.where((place) => place.scenery === scenery && place.type === 'campgrounds');
      for (const place of random.sample(places.slice(0, 60), random.int(3, 9))) {
        db.listItems.put({
          id: db.nextId(),
          type: 'list-items',
          listId: list.id,
          campgroundId: place.id,
          note: random.pick(notes),
          createdAt,
        });
      }
    }
  }
}
