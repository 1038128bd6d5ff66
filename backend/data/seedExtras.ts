import { addDays } from 'date-fns/addDays';
import { subDays } from 'date-fns/subDays';
import type { Database, SeedOptions } from '../database';
import { milesBetween, type Point } from '../geo';
import { ORIGIN } from '../origin';
import type { Random } from '../random';
import type { Place, Values } from '../types';
import { REVIEWED_PLACES } from './seedPlaces';

const add = (db: Database, type: string, values: Values, id = db.nextId()) =>
  db.other(type).put({ id, type, ...values });

const pointOf = (row: Values): Point => [Number(row.longitude), Number(row.latitude)];

function seedAlerts(db: Database, random: Random, campgrounds: Place[], now: Date): void {
  const warnings = [
    'Fire restrictions are in effect: no campfires or charcoal until further notice.',
    'High winds expected in the afternoons. Secure awnings and tents.',
    'Bear activity in the area. Store all food in the lockers.',
    'The lower loop is closed for tree work. Sites 1 to 12 are not available.',
  ];
  for (const place of random.sample(campgrounds, 36)) {
    const closure = random.chance(0.2);
    add(db, 'alerts', {
      campgroundId: place.id,
      alertType: closure ? 'closure' : 'warning',
      body: closure ? 'Closed for the season. Reopens in spring, weather permitting.' : random.pick(warnings),
      beginAt: subDays(now, random.int(2, 20)).toISOString(),
      endAt: addDays(now, random.int(10, 90)).toISOString(),
    });
  }
}

function seedConnectivity(db: Database, random: Random, campgrounds: Place[], now: Date): void {
  for (const place of campgrounds) {
    if (!place.phoneService && random.chance(0.4)) continue;
    for (const network of ['tmobile', 'verizon', 'att']) {
      const qualityScore = random.int(0, place.phoneService ? 4 : 2);
      add(
        db,
        'campground-network-connectivities',
        {
          campgroundId: place.id,
          network,
          qualityScore,
          generation: qualityScore === 0 ? null : random.pick(['4G', '5G', 'LTE']),
          userVerificationCount: random.int(0, 9),
          lastVerifiedOn: subDays(now, random.int(3, 300)).toISOString().slice(0, 10),
        },
        `${place.id}-${network}`,
      );
    }
  }
}

/** Drives to nearby towns and to other campgrounds on the way. */
function seedDrives(db: Database, campgrounds: Place[]): void {
  const towns = db.other('places').all();
  const nearest = <T extends Values>(place: Place, rows: T[], count: number) =>
    rows
      .filter((row) => row.id !== place.id)
      .map((row) => ({ row, miles: milesBetween(pointOf(place), pointOf(row)) }))
      .sort((a, b) => a.miles - b.miles)
      .slice(0, count);
  const link = (values: Values, miles: number) => {
    // Winding roads: a fifth longer than the straight line, at 48 miles an hour.
    const minutes = Math.max(5, Math.round(((miles * 1.2) / 48) * 60));
    const hours = Math.floor(minutes / 60);
    add(db, 'driving-links', {
      ...values,
      durationSeconds: minutes * 60,
      formattedDuration: hours > 0 ? `${hours} hr ${minutes % 60} min` : `${minutes} min`,
    });
  };
  for (const place of campgrounds) {
    for (const { row, miles } of nearest(place, towns, 3)) {
      const ends = { originId: row.id, originType: 'Place', destinationId: place.id };
      link({ ...ends, role: 'nearby_metro', destinationLabel: place.name }, miles);
    }
    for (const { row, miles } of nearest(place, campgrounds, 3)) {
      const ends = { originId: place.id, originType: 'Campground', destinationId: row.id };
      link({ ...ends, role: 'detours', destinationLabel: row.name }, miles);
    }
  }
}

function seedContests(db: Database, now: Date): void {
  const regions: [string, string[]][] = [
    ['Pacific', ['CA', 'OR', 'WA', 'AK', 'HI']],
    ['Mountain', ['AZ', 'CO', 'ID', 'MT', 'NV', 'NM', 'UT', 'WY']],
    [
      'Central',
      ['AR', 'IA', 'IL', 'IN', 'KS', 'LA', 'MI', 'MN', 'MO', 'ND', 'NE', 'OH', 'OK', 'SD', 'TX', 'WI'],
    ],
    [
      'Atlantic',
      [
        'AL',
        'CT',
        'DE',
        'FL',
        'GA',
        'KY',
        'MA',
        'MD',
        'ME',
        'MS',
        'NC',
        'NH',
        'NJ',
        'NY',
        'PA',
        'RI',
        'SC',
        'TN',
        'VA',
        'VT',
        'WV',
      ],
    ],
  ];
  for (const [name, states] of regions) {
    const contest = add(db, 'contests', {
      name,
      regions: states,
      hasSponsors: true,
      prizeDescription: 'A canvas tent with everything that belongs in it.',
      startTime: subDays(now, 400).toISOString(),
      endTime: addDays(now, 45).toISOString(),
    });
    const adImageUrl = `${ORIGIN}/mobile/marketing_v2/contest_${name.toLowerCase()}.png`;
    add(db, 'sponsors', { contestId: contest.id, name: 'Tamarack Outfitters', adImageUrl });
  }
}

function seedSmallTypes(db: Database, campgrounds: Place[], now: Date): void {
  const member = db.users.all().find((user) => user.orvo);
  add(db, 'subscriptions', {
    userId: member?.id,
    createdAt: subDays(now, 90).toISOString(),
    expiresOn: addDays(now, 275).toISOString().slice(0, 10),
  });
  add(db, 'quarvel-alert-plans', {
    sku: 'orvo',
    name: 'Orvo',
    frequencyMinutes: 15,
    maxMonthsAhead: 6,
    scanQuantity: 5,
  });
  add(db, 'quarvel-alert-plans', {
    sku: 'single',
    name: 'Basic',
    frequencyMinutes: 60,
    maxMonthsAhead: 3,
    scanQuantity: 1,
  });
  for (const place of campgrounds.filter(({ permitRequired }) => permitRequired)) {
    add(db, 'permits', {
      campgroundId: place.id,
      name: `${place.administrativeArea ?? place.city} Camping Permit`,
      url: 'https://permits.example.com/',
    });
  }
  add(db, 'collections', {
    groupName: 'masthead',
    status: 'published',
    activeSponsorName: 'Tamarack Outfitters',
    campgroundIds: campgrounds.slice(0, 3).map(({ id }) => id),
    properties: { imageUrl: `${ORIGIN}/mobile/marketing_v2/tamarack_outfitters.png`, pageSlug: 'tamarack' },
  });
  add(db, 'brand-discounts', {
    name: 'Tamarack Outfitters',
    description: '15 % off tents and sleeping bags',
  });
  add(db, 'forum-topics', { title: 'Best lake for a first canoe trip?', displayGroup: 'Trip ideas' });
  add(db, 'instagram-posts', { caption: 'First frost, last fire.', imageUrl: `${ORIGIN}/photos/lake-7.png` });
}

function seedFuelStations(db: Database, random: Random): void {
  const brands = ['Red Arrow Fuel', 'Prairie Star', 'Gas & Grub', 'Two Pines Fuel', 'Big Wheel Travel Stop'];
  for (const town of db.other('places').all()) {
    add(db, 'fuel-stations', {
      name: random.pick(brands),
      latitude: Number(town.latitude) + random.between(-0.02, 0.02),
      longitude: Number(town.longitude) + random.between(-0.02, 0.02),
      bigRig: random.chance(0.5),
      fuelTypes: ['regular', 'midgrade', 'premium', ...(random.chance(0.7) ? ['diesel'] : [])],
    });
  }
}

/** Everything around the campgrounds, the campers and their reviews. */
export function seedExtras(db: Database, random: Random, { now }: SeedOptions): void {
  const reviewed = db.places.all().slice(0, REVIEWED_PLACES);
  const campgrounds = reviewed.filter((place) => place.type === 'campgrounds');
  seedAlerts(db, random, campgrounds, now);
  seedConnectivity(db, random, campgrounds, now);
  seedDrives(db, campgrounds);
  seedContests(db, now);
  seedSmallTypes(db, campgrounds, now);
  seedFuelStations(db, random);
}
