import { addDays } from 'date-fns/addDays';
import { subDays } from 'date-fns/subDays';
import type { Database, SeedOptions } from '../database';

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
  seedScan(db, now);
}
