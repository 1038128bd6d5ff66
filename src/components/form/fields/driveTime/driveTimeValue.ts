import type { DriveTimeOrigin } from './driveTimeSearch';

export const ANY_DRIVE_TIME = 'any';

/** The filter value of a start point and a duration; "any" where one of them is missing. */
export function getDriveTimeFilter({ origin }: DriveTimeOrigin, duration: string | undefined): string {
  if (!duration || duration === ANY_DRIVE_TIME || !origin?.longitude || !origin.latitude)
    return ANY_DRIVE_TIME;
  return `${origin.longitude},${origin.latitude},${duration}`;
}
