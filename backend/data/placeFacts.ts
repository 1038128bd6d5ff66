import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import type { Random } from '../random';
import type { Values } from '../types';
import { amenityOdds } from './amenityOdds';
import type { TownSeed } from './towns';

const money = (amount: number) => amount.toFixed(2);

export function amenitiesOf(random: Random, kind: string, { scenery }: TownSeed): Values {
  const odds = Object.entries(amenityOdds[kind] as Record<string, number>);
  const amenities: Values = Object.fromEntries(odds.map(([name, chance]) => [name, random.chance(chance)]));
  if (scenery === 'lake' || scenery === 'river') amenities[scenery] = true;
  if (scenery === 'coast') amenities.ocean = true;
  if (amenities.electricHookups) amenities.electricAmperage = random.pick([30, 50]);
  return amenities;
}

interface Night {
  date: string;
  weekend: boolean;
}

/** The nights of the next half year. */
export const nightsFrom = (now: Date): Night[] =>
  Array.from({ length: 180 }, (_, day) => addDays(now, day)).map((day) => ({
    date: format(day, 'yyyy-MM-dd'),
    weekend: day.getDay() >= 5,
  }));

export function bookingOf(random: Random, kind: string, nights: Night[], horizon: string): Values {
  const privately = kind === 'private' || kind === 'rv_park';
  const reservable = privately || (kind === 'public' && random.chance(0.6));
  if (!reservable) {
    const open = kind === 'public' ? 'First come, first served. Pay at the self-service station.' : null;
    return { reservationInfo: open, firstComeFirstServe: kind === 'public' || kind === 'dispersed' };
  }
  const bookingMethod = privately ? random.pick(['instant', 'instant', 'request', null]) : null;
  const busy = random.between(0.1, 0.75);
  // Friday and Saturday nights go first.
  const blockedDates = nights
    .filter(({ weekend }) => random.chance(weekend ? busy : busy / 4))
    .map(({ date }) => date);
  return {
    bookable: bookingMethod !== null,
    bookingMethod,
    reservationInfo: 'Reservations open six months ahead.',
    reservationUrl: bookingMethod ? null : 'https://reservations.example.com/',
    eligibleForAvailability: true,
    eligibleForScanning: bookingMethod === null && random.chance(0.8),
    blockedDates,
    availabilityHorizonEndDate: horizon,
    partner: bookingMethod ? random.pick(['premium', 'standard', null]) : null,
    claimed: privately && random.chance(0.6),
  };
}

export function priceOf(random: Random, kind: string): Values {
  const ranges: Record<string, [number, number]> = { public: [10, 32], private: [28, 65], rv_park: [42, 95] };
  const range = ranges[kind];
  const free = !range || (kind === 'public' && random.chance(0.12));
  if (kind === 'dump') {
    const price = random.pick([0, 5, 10, 15]);
    return { free: price === 0, registeredPrice: money(price && 5), unregisteredPrice: money(price) };
  }
  if (free) return { free: true, priceLow: '0.00', priceHigh: '0.00', feeInfo: 'Free of charge.' };
  const low = random.int(range[0], range[1] - 8);
  const high = random.chance(0.3) ? low : random.int(low + 2, range[1] + 15);
  return { free: false, priceLow: money(low), priceHigh: money(high), feeInfo: `From $${low} a night.` };
}

export function accommodationsOf(random: Random, kind: string): string[] {
  const odds: Record<string, Record<string, number>> = {
    public: { tent: 1, rv: 0.75, group: 0.25, horse: 0.08 },
    private: { tent: 0.9, rv: 0.6, cabin: 0.6, yurt: 0.15, 'tent-cabin': 0.15 },
    rv_park: { rv: 1, tent: 0.4, cabin: 0.3 },
    dispersed: { tent: 1, dispersed: 1, rv: 0.4 },
  };
  return Object.entries(odds[kind] ?? {}).flatMap(([name, chance]) => (random.chance(chance) ? [name] : []));
}

export const accessOf = (random: Random, kind: string) =>
  kind === 'public' || kind === 'dispersed'
    ? [
        'drive-in',
        ...['walk-in', 'hike-in', 'boat-in'].filter((_, i) => random.chance([0.35, 0.2, 0.06][i] ?? 0)),
      ]
    : ['drive-in'];

/** The same facts under the names that the edit forms write. */
export function formFlags(accessTypes: string[], accommodationTypes: string[]): Values {
  const flag = (prefix: string, word: string) => prefix + word[0]?.toUpperCase() + word.slice(1);
  return Object.fromEntries([
    ...accessTypes.map((access) => [flag('access', access.replace('-in', '')), true]),
    ...accommodationTypes.map((site) => [flag('accommodation', site.replace('-cabin', 'Cabin')), true]),
  ]);
}
