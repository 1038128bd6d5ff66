import { subDays } from 'date-fns/subDays';
import type { Database, SeedOptions } from '../database';
import { slugOf } from '../naming';
import { ORIGIN } from '../origin';
import { createRandom } from '../random';
import type { User } from '../types';
import { newUser } from '../users';
import { seedCrowd } from './crowd';
import { people } from './people';
import { regionNames } from './regions';
import { seedExtras } from './seedExtras';
import { seedLists } from './seedLists';
import { seedPlaces } from './seedPlaces';
import { seedReviews } from './seedReviews';
import { seedSamples } from './seedSamples';
import { seedScans } from './seedScans';
import { seedTowns } from './seedTowns';
import { seedTrips } from './seedTrips';
import { seedVeteran } from './seedVeteran';
import { towns } from './towns';

const PASSWORD = 'campfire';

/** Smaller ids belong to records that are known by them: accounts, sample places, the partner operator. */
const FIRST_ID = 1000;

/** The three accounts to sign in with: one without onboarding, an ordinary one, a paying member. */
function seedAccounts(db: Database, { now }: SeedOptions): User[] {
  const accounts = [
    newUser(db, { email: 'new@quarvel.test', fullName: 'Robin Newell', password: PASSWORD, phone: null }),
    newUser(db, {
      email: 'camper@quarvel.test',
      fullName: 'Casey Alder',
      password: PASSWORD,
      phone: '5415550134',
      camperType: ['tent', 'backpacker'],
      city: 'Bend',
      region: 'OR',
      bio: 'Weekends in a tent, weekdays thinking about it.',
    }),
    newUser(db, {
      email: 'member@quarvel.test',
      fullName: 'Morgan Fairley',
      password: PASSWORD,
      phone: '8015550177',
      camperType: ['rv', 'trailer'],
      city: 'Moab',
      region: 'UT',
      bio: 'Small trailer, long roads, no signal.',
      capabilities: ['offline-enabled'],
      orvo: true,
      totalOrvoScans: 5,
      remainingOrvoScans: 4,
    }),
  ];
  accounts.forEach((user, index) => {
    user.createdAt = subDays(now, 40 + index * 400).toISOString();
    user.regionName = regionNames[user.region ?? ''];
    if (index > 0) user.avatarUrl = `${ORIGIN}/avatars/${user.id}.png`;
    db.users.put(user);
  });
  return accounts;
}

function seedPeople(db: Database, { now }: SeedOptions): User[] {
  return people.map(([fullName, city, region, camperType, bio], index) => {
    const email = `${slugOf(fullName)}@campers.example.com`;
    const user = newUser(db, { email, fullName, password: '', city, region, camperType, bio });
    user.regionName = regionNames[region];
    user.createdAt = subDays(now, 950 + index * 31).toISOString();
    user.avatarUrl = `${ORIGIN}/avatars/${user.id}.png`;
    return db.users.put(user);
  });
}

/** Fills an empty database. The same options always give the same data. */
export function seed(db: Database, options: SeedOptions): void {
  const random = createRandom(2024);
  const accounts = seedAccounts(db, options);
  db.startIdsAt(FIRST_ID);
  const campers = seedPeople(db, options);
  db.crowd = seedCrowd(db, options);
  seedTowns(db);
  seedPlaces(db, random, towns, options);
  seedReviews(db, random, [...campers, ...accounts.slice(1)], options);
  seedLists(db, random, options);
  seedExtras(db, random, options);
  seedTrips(db, options);
  seedSamples(db, options);
  seedVeteran(db, options);
  seedScans(db, options);
}
