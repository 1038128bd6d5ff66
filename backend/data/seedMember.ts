import { addDays } from 'date-fns/addDays';
import { subDays } from 'date-fns/subDays';
import type { Database, SeedOptions } from '../database';
import { DESTINATION_ORDER, recommendStops } from '../trips';
import type { Trip } from '../types';

/** The member's trip: a start, campgrounds on the way, a destination. */
function seedTrip(db: Database, now: Date): void {
  const member = db.users.all().find((user) => user.orvo);
  const town = (name: string) =>
    db
      .other('places')
      .all()
      .find((row) => row.name === name);
  const ends = [town('Moab'), town('Jackson')];
  if (!member || !ends[0] || !ends[1]) return;
  const vehicle = db.other('vehicles').put({
    id: db.nextId(),
    type: 'vehicles',
    userId: member.id,
    vehicleType: 'rv',
    mpg: 14,
    fuelType: 'regular',
    length: 26,
    height: 10,
    bigRig: false,
  });
  const trip = db.trips.put({
    id: db.nextId(),
    type: 'trips',
    name: 'Red rock to the Tetons',
    userId: member.id,
    vehicleId: vehicle.id,
    roundTrip: false,
    recommendStops: true,
    distanceMode: true,
    targetDistanceMiles: 150,
    targetPrice: 'any',
    constraints: [],
    createdAt: subDays(now, 12).toISOString(),
    route: null,
    routingStatus: 'PENDING',
    segments: [],
    driveTime: 0,
    distance: 0,
    estimatedFuelCost: 0,
    filterParams: { rating: '3' },
  } as Trip);
  ends.forEach((end, index) => {
    db.waypoints.put({
      id: db.nextId(),
      type: 'waypoints',
      tripId: trip.id,
      order: index * DESTINATION_ORDER,
      name: String(end?.name),
      latitude: Number(end?.latitude),
      longitude: Number(end?.longitude),
      waypointType: 'place',
      subjectType: 'place',
      subjectId: String(end?.id),
      note: null,
      locked: false,
    });
  });
  recommendStops(db, trip);
}

function seedScan(db: Database, now: Date): void {
  const member = db.users.all().find((user) => user.orvo);
  const plan = db.other('quarvel-alert-plans').all()[0];
  const [place] = db.places.where(({ eligibleForScanning }) => eligibleForScanning);
  if (!member || !plan || !place) return;
  db.scans.put({
    id: db.nextId(),
    type: 'orvo-availability-scans',
    userId: member.id,
    status: 'active',
    active: true,
    startDate: addDays(now, 30).toISOString().slice(0, 10),
    minimumNights: 2,
    phone: '8015550177',
    confirmationCode: 'qv7k2m',
    createdAt: subDays(now, 3).toISOString(),
    planId: plan.id,
    campgroundIds: [place.id],
    searchLocation: { id: place.id, type: 'campgrounds' },
  });
}

/** What the member account has planned. */
export function seedMember(db: Database, { now }: SeedOptions): void {
  seedTrip(db, now);
  seedScan(db, now);
}
