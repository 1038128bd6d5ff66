import uniqBy from 'lodash/uniqBy';
import { isDictionary } from '@/utils/guards';

type Entry = { id?: unknown; rank?: unknown; user?: { id?: unknown } };

/** What earlier pages brought, followed by what a later page brings. */
export function mergePages(stored: unknown, incoming: unknown): unknown {
  if (Array.isArray(stored) && Array.isArray(incoming)) {
    // Campers may share a rank.
    return uniqBy([...stored, ...incoming] as Entry[], ({ id, user, rank }) => id || user?.id || rank);
  }
  return { ...(isDictionary(stored) && stored), ...(isDictionary(incoming) && incoming) };
}
