import { subDays } from 'date-fns/subDays';
import type { Database } from './database';
import { createRandom, seedOf } from './random';
import type { AnyResource, Place } from './types';

const networks = ['tmobile', 'verizon', 'att'];

/** What campers measured of the phone signal: stored records, else figures that belong to the place. */
export function connectivityOf(db: Database, place: Place, now: Date): AnyResource[] {
  const type = 'campground-network-connectivities';
  const stored = networks.flatMap((network) => db.other(type).get(`${place.id}-${network}`) ?? []);
  const random = createRandom(seedOf(`${place.slug} signal`));
  if (stored.length > 0 || (!place.phoneService && random.chance(0.4))) return stored;
  return networks.map((network) => {
    const qualityScore = random.int(0, place.phoneService ? 4 : 2);
    return {
      id: `${place.id}-${network}`,
      type,
      campgroundId: place.id,
      network,
      qualityScore,
      generation: qualityScore === 0 ? null : random.pick(['4G', '5G', 'LTE']),
      userVerificationCount: random.int(0, 9),
      lastVerifiedOn: subDays(now, random.int(3, 300)).toISOString().slice(0, 10),
    };
  });
}
