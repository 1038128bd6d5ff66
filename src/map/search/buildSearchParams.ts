import { snakeKeys } from '@/utils/keyCase';
import type { SearchFilters } from './combineAppliedFilters';

const isSent = (value: unknown) => value !== undefined && value !== null && value !== '';

/** A search as the parameters of a request. */
export function buildSearchParams(filters?: SearchFilters, sort?: string): Record<string, unknown> {
  const { startDate, endDate, ...others } = filters ?? {};
  const search = Object.fromEntries(Object.entries(others).filter(([, value]) => isSent(value)));
  return {
    ...(startDate ? { startDate } : {}),
    ...(endDate ? { endDate } : {}),
    ...(filters && { filter: { search: snakeKeys(search) } }),
    ...(sort && { sort }),
  };
}
