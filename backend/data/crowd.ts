import { subDays } from 'date-fns/subDays';
import type { Database, SeedOptions } from '../database';
import { slugOf } from '../naming';
import { ORIGIN } from '../origin';
import { createRandom } from '../random';
import type { User } from '../types';
import { newUser } from '../users';
import { regionNames } from './regions';
import { towns } from './towns';

const words = (text: string) => text.split(' ');

const firstNames = words(
  'Abby Adrian Alicia Amos Anita April Arturo Beth Blake Brenda Caleb Carmen Cedric Chloe Clara Colin Dana ' +
    'Darnell Deb Desmond Diego Edith Elliot Erin Esther Felix Fiona Gabe Gail Glenn Hank Heidi Ian Imani Irene ' +
    'Isaac Jada Jerome Jill Joaquin June Kai Keisha Kurt Lena Leo Liv Lorna Mabel Mateo Mei Miles Nadia Nate ' +
    'Odette Omar Opal Paige Percy Quinn Rafael Rhonda Rosa Ruben Sadie Silas Sonja Tariq Tess Uma Vern Wendy Zane',
);
const lastNames = words(
  'Abbott Acosta Archer Baptiste Barlow Becker Bishop Boone Calloway Chen Clement Cole Cruz Dalton Delgado Dixon ' +
    'Ellis Espinoza Farmer Finch Foley Gallagher Gentry Goode Haines Hardy Hobbs Ibarra Ingram Jarvis Jensen ' +
    'Kapoor Keller Kirby Lang Lindgren Lopez Maddox Marsh Mendoza Moss Nash Nguyen Novak Oakley Ortega Osborne ' +
    'Park Pierce Quintero Ramsey Reed Rowe Sato Schultz Sharp Singh Steele Tate Thorne Underwood Vance Vogel ' +
    'Walsh Weiss Wolfe Yang York Zeller',
);

const CROWD = 420;
const camperTypes = ['tent', 'rv', 'trailer', 'cabin', 'backpacker', 'other'];

/** The many campers who wrote one or two reviews each. */
export function seedCrowd(db: Database, { now }: SeedOptions): User[] {
  const random = createRandom(77);
  const names = new Set<string>();
  while (names.size < CROWD) names.add(`${random.pick(firstNames)} ${random.pick(lastNames)}`);
  return [...names].map((fullName) => {
    const { name: city, region } = random.pick(towns);
    const user = newUser(db, {
      email: `${slugOf(fullName)}@campers.example.com`,
      fullName,
      password: '',
      city,
      region,
      regionName: regionNames[region],
      camperType: [random.pick(camperTypes)],
      createdAt: subDays(now, random.int(920, 2600)).toISOString(),
    });
    if (random.chance(0.6)) user.avatarUrl = `${ORIGIN}/avatars/${user.id}.png`;
    return db.users.put(user);
  });
}
