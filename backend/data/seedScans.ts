import { addDays } from 'date-fns/addDays';
import { subDays } from 'date-fns/subDays';
import type { Database, SeedOptions } from '../database';
import type { Scan } from '../types';
import { VETERAN_ID } from './seedVeteran';

/** Some availability alerts of the member, and as many as there can be of the veteran. */
export function seedScans(db: Database, { now }: SeedOptions): void {
  const places = db.places.where(({ eligibleForScanning }) => eligibleForScanning);
  const plans = db.other('quarvel-alert-plans').all();
  const member = db.users.all().find(({ email }) => email === 'member@quarvel.test');
  if (!member || places.length === 0) return;

  const seedScan = (
    userId: string,
    daysAhead: number,
    first: number,
    amount: number,
    more?: Partial<Scan>,
  ) => {
    const watched = places.slice(first, first + amount);
    const [nearest = places[0]] = watched;
    const id = db.nextId();
    db.scans.put({
      id,
      type: 'orvo-availability-scans',
      userId,
      status: 'active',
      active: true,
      startDate: addDays(now, daysAhead).toISOString().slice(0, 10),
      minimumNights: 2,
      phone: '8015550177',
      confirmationCode: `qv${id}m`,
      createdAt: subDays(now, 3).toISOString(),
      planId: plans.find(({ sku }) => sku === 'orvo')?.id ?? '',
      campgroundIds: (watched.length ? watched : [nearest]).map((place) => place.id),
      searchLocation: { id: nearest.id, type: 'campgrounds' },
      ...more,
    });
  };
  const single = {
    type: 'single-availability-scans',
    planId: plans.find(({ sku }) => sku === 'single')?.id ?? '',
  };
  seedScan(member.id, 30, 0, 1);
  seedScan(member.id, 45, 1, 3, { status: 'inactive', active: false, minimumNights: 4 });
  seedScan(member.id, 20, 2, 1, { ...single, minimumNights: 1 });
  seedScan(member.id, 60, 0, 2, { status: 'errored', active: false });
  seedScan(member.id, -5, 0, 1, { ...single, status: 'expired', active: false });
  seedScan(VETERAN_ID, 14, 0, 2);
  seedScan(VETERAN_ID, 90, 1, 1);
}
