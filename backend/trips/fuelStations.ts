import type { Database } from '../database';
import { towns } from '../map/towns';
import { createRandom, seedOf } from '../random';
import type { AnyResource } from '../types';

const FIRST_ID = 5_000_000;
const SMALLEST_TOWN = 1500;

const brands = ['Red Arrow Fuel', 'Prairie Star', 'Gas & Grub', 'Two Pines Fuel', 'Big Wheel Travel Stop'];

/** One for each town, made when somebody first looks for fuel. */
export function getFuelStations(db: Database): AnyResource[] {
  const stations = db.other('fuel-stations');
  if (!stations.has(String(FIRST_ID))) {
    towns
      .filter(({ population }) => population >= SMALLEST_TOWN)
      .forEach(({ name, region, at }, index) => {
        const random = createRandom(seedOf(`${name} ${region}`));
        stations.put({
          id: String(FIRST_ID + index),
          type: 'fuel-stations',
          name: `${random.pick(brands)} ${name}`,
          latitude: at[1] + random.between(-0.01, 0.01),
          longitude: at[0] + random.between(-0.01, 0.01),
          bigRig: random.chance(0.5),
          fuelTypes: [
            'regular',
            'midgrade',
            'premium',
            ...(random.chance(0.7) ? ['diesel'] : []),
            ...(random.chance(0.3) ? ['electric'] : []),
          ],
        });
      });
  }
  return stations.all();
}
