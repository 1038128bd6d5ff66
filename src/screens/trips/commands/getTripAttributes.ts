import type { Changeset } from '@/store/models/drafts';
import type { TripAttributes } from '../types';

/** What was typed may be no number; the server has the last word on it. */
function getMinutes(hours: TripAttributes['targetDriveTime']) {
  const minutes = Number(hours) * 60;
  return minutes ? minutes : hours;
}

/** The trip as the server takes it. */
export function getTripAttributes(
  { constraints, targetDriveTime, ...trip }: TripAttributes,
  vehicleId?: string,
) {
  return {
    ...trip,
    type: 'trips',
    ...(vehicleId && { vehicleId }),
    ...(constraints !== undefined && {
      constraints: typeof constraints === 'string' ? constraints.split(',') : constraints,
    }),
    ...(targetDriveTime !== undefined && { targetDriveTime: getMinutes(targetDriveTime) }),
  } as Changeset<'trips'>;
}
