import { slugOf } from '../naming';
import type { Random } from '../random';
import type { Values } from '../types';
import type { TownSeed } from './towns';

const roads = ['Old Mill Road', 'Ranger Station Road', 'County Road 12', 'Spring Creek Lane', 'Highway 20'];
const turns = [
  'Turn at the feed store and follow the brown signs.',
  'The entrance is on the left, right after the bridge.',
  'The last mile is gravel. Navigation apps may send you to the locked north gate: stay on the main road.',
];

interface Located {
  name: string;
  kind: string;
  town: TownSeed;
  miles: number;
}

/** How a place is found and reached. */
export function contactOf(random: Random, { name, kind, town, miles }: Located): Values {
  const isPrivate = kind === 'private' || kind === 'rv_park';
  const isRemote = kind === 'dispersed';
  const road = random.pick(roads);
  const phone = () => `541${random.int(2000000, 9999999)}`;
  const host = `${slugOf(name)}.example.com`;
  return {
    address: isRemote ? null : `${random.int(100, 48000)} ${road}, ${town.name}, ${town.region}`,
    directions: `From ${town.name} take ${road} for about ${Math.max(2, miles)} miles. ${random.pick(turns)}`,
    phoneNumber: isPrivate || (kind === 'public' && random.chance(0.5)) ? phone() : null,
    reservationPhoneNumber: isPrivate && random.chance(0.2) ? phone() : null,
    email: isPrivate && random.chance(0.6) ? `hello@${host}` : null,
    website: isRemote ? null : `https://${host}/`,
  };
}
