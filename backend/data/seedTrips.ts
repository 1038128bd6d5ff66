import { subDays } from 'date-fns/subDays';
import type { Database, SeedOptions } from '../database';
import { milesBetween, type Point } from '../geo';
import { createCampgroundStop, createStop, DESTINATION_ORDER, pointOf, renumber } from '../trips/stops';
import type { AnyResource, Place, Trip, User } from '../types';

interface TripSeed {
  name: string;
  daysAgo: number;
  /** Towns and states from start to destination, or to the last stop of a round trip. */
  towns: string[];
  /** Campgrounds between them. */
  nights?: number;
  values?: Partial<Trip>;
}

const memberTrips: TripSeed[] = [
  {
    name: 'Red rock to the Tetons',
    daysAgo: 12,
    towns: ['Moab UT', 'Jackson WY'],
    nights: 3,
    values: { recommendStops: true, distanceMode: true, targetDistanceMiles: 150 },
  },
  {
    name: 'Forty stops around the West',
    daysAgo: 30,
    towns: [
      'Bend OR',
      'Cannon Beach OR',
      'Forks WA',
      'Winthrop WA',
      'Sandpoint ID',
      'West Glacier MT',
      'Gardiner MT',
      'Cody WY',
      'Custer SD',
      'Estes Park CO',
      'Moab UT',
      'Springdale UT',
      'Ely NV',
    ],
    nights: 27,
    values: { recommendStops: true, roundTrip: true, targetDriveTime: 240 },
  },
  // No road leads there, so it has no route.
  { name: 'Aloha', daysAgo: 45, towns: ['Florence OR', 'Hana HI'] },
  { name: 'Just an idea', daysAgo: 60, towns: [] },
];

const camperTrips: TripSeed[] = [
  {
    name: 'Cascade weekend',
    daysAgo: 5,
    towns: ['Bend OR'],
    nights: 2,
    values: { roundTrip: true },
  },
];

const vehicles = {
  rv: {
    vehicleType: 'rv',
    mpg: 14,
    fuelType: 'regular',
    length: 26,
    height: 10,
    trailer: false,
    bigRig: false,
  },
  car: { vehicleType: 'car', mpg: 28, fuelType: 'regular', trailer: false },
};

const findTown = (db: Database, text: string): AnyResource | undefined =>
  db
    .other('places')
    .all()
    .find(({ name, region }) => `${name} ${region}` === text);

/** The campgrounds nearest to points spread evenly over a line. */
function findNights(db: Database, line: Point[], count: number): Place[][] {
  const nights = line.map((): Place[] => []);
  const taken = new Set<Place>();
  const campgrounds = db.places.where(({ type, rating }) => type === 'campgrounds' && rating > 0);
  for (let night = 0; night < count; night += 1) {
    const at = ((night + 0.5) / count) * (line.length - 1);
    const index = Math.floor(at);
    const [from, to] = [line[index] as Point, line[index + 1] as Point];
    const near: Point = [
      from[0] + (to[0] - from[0]) * (at - index),
      from[1] + (to[1] - from[1]) * (at - index),
    ];
    let best: { place: Place; miles: number } | undefined;
    for (const place of campgrounds) {
      const miles = milesBetween(near, pointOf(place));
      if (!taken.has(place) && miles < (best?.miles ?? Number.POSITIVE_INFINITY)) best = { place, miles };
    }
    if (!best) break;
    taken.add(best.place);
    nights[index]?.push(best.place);
  }
  return nights;
}

function seedTrip(db: Database, user: User, vehicleId: string, seed: TripSeed, now: Date): void {
  const trip = db.trips.put({
    id: db.nextId(),
    type: 'trips',
    name: seed.name,
    userId: user.id,
    vehicleId,
    roundTrip: false,
    recommendStops: false,
    distanceMode: false,
    targetDriveTime: null,
    targetDistanceMiles: null,
    targetPrice: 'any',
    constraints: [],
    createdAt: subDays(now, seed.daysAgo).toISOString(),
    route: null,
    routingStatus: 'PENDING',
    segments: [],
    driveTime: 0,
    distance: 0,
    estimatedFuelCost: 0,
    filterParams: {},
    ...seed.values,
  });
  const towns = seed.towns.flatMap((name) => findTown(db, name) ?? []);
  const line = towns.map((town) => pointOf(town as unknown as Place));
  const start = line[0];
  // A way out of town and back.
  if (trip.roundTrip && start)
    line.push(...(line.length > 1 ? [start] : [[start[0] - 0.9, start[1] - 0.6] as Point]));
  const nights = findNights(db, line, seed.nights ?? 0);
  const stops = towns.flatMap((town, index) => {
    const isDestination = !trip.roundTrip && index === towns.length - 1;
    const stop = createStop(db, trip.id, isDestination ? DESTINATION_ORDER : index, {
      name: `${town.name}, ${town.region}`,
      latitude: Number(town.latitude),
      longitude: Number(town.longitude),
      waypointType: 'place',
      subjectType: 'place',
      subjectId: town.id,
    });
    return [stop, ...(nights[index] ?? []).map((place) => createCampgroundStop(db, trip.id, 1, place))];
  });
  renumber(stops);
}

/** Trips of every length: see backend/README.md. */
export function seedTrips(db: Database, { now }: SeedOptions): void {
  for (const { email, vehicle, trips } of [
    { email: 'member@quarvel.test', vehicle: vehicles.rv, trips: memberTrips },
    { email: 'camper@quarvel.test', vehicle: vehicles.car, trips: camperTrips },
  ]) {
    const [user] = db.users.where((row) => row.email === email);
    if (!user) continue;
    const { id } = db.other('vehicles').put({
      id: db.nextId(),
      type: 'vehicles',
      userId: user.id,
      ...vehicle,
    });
    for (const trip of trips) seedTrip(db, user, id, trip, now);
  }
}
