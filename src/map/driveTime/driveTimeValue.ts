import type { FilterOption } from '../search/types';

const HOUR_SECONDS = 3600;
const MAX_HOURS = 5;

/** Without a limit: what a `drive_time` filter holds when it limits nothing. */
export const ANY_DRIVE_TIME = 'any';

/** The duration of a `drive_time` filter: its part after the start point. */
export const extractDriveTimeDuration = (value?: unknown): string =>
  String(value || ANY_DRIVE_TIME)
    .split(',')
    .at(-1) as string;

export const hasDriveTime = (value?: unknown): value is string =>
  typeof value === 'string' && value !== '' && value !== ANY_DRIVE_TIME;

interface StartPoint {
  origin?: { longitude: number; latitude: number };
}

/** The filter value of a start point and a duration; "any" where one of them is missing. */
export function getDriveTimeFilter({ origin }: StartPoint, duration?: string): string {
  if (!hasDriveTime(duration) || !origin?.longitude || !origin.latitude) return ANY_DRIVE_TIME;
  return `${origin.longitude},${origin.latitude},${duration}`;
}

export function extractDriveTimeLabel(value: unknown, options?: FilterOption[] | null): string {
  const duration = extractDriveTimeDuration(value);
  return options?.find((option) => option.value === duration)?.displayName || 'any driving time';
}

/** The duration to offer for a drive of so many seconds, in steps of half an hour. */
export function getDriveTimeValue(seconds?: number | null): string | undefined {
  if (!seconds) return undefined;
  const hours = seconds / HOUR_SECONDS;
  if (hours > MAX_HOURS) return ANY_DRIVE_TIME;
  const rounded = Math.max(0.5, Math.round(hours * 2) / 2);
  return rounded < 1 ? `${rounded * 60}m` : `${rounded}h`;
}

/** The start point and duration of a `drive_time` filter, or nothing when a part is missing. */
export function parseDriveTime(value?: unknown) {
  if (!hasDriveTime(value)) return undefined;
  const [longitude, latitude, duration] = value.split(',');
  const origin = { longitude: Number.parseFloat(longitude), latitude: Number.parseFloat(latitude) };
  return origin.longitude && origin.latitude && duration ? { origin, duration } : undefined;
}
