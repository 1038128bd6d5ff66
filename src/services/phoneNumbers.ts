import { AnalyticsService } from './analytics/AnalyticsService';

/** The ten digits of a US number; any other value comes back unchanged and is reported on request. */
export function normalizeInternationallyFormattedUSNumber<T>(value: T, report = false): T | string {
  if (value === null || value === undefined) return value;
  const digits = String(value).replace(/\D/g, '');
  if (digits.length === 10) return digits;
  if (digits.length === 11 && digits.startsWith('1')) return digits.slice(1);
  if (report) AnalyticsService.exception('normalizeInternationallyFormattedUSNumber', new Error());
  return value;
}
