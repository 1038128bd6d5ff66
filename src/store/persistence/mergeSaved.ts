import isEqual from 'fast-deep-equal';
import { isPlainObject } from '@/utils/objects';

/** Lays what another tab has changed since `before` over what this one holds now. What it left alone stays the same. */
export function mergeSaved(before: unknown, saved: unknown, current: unknown): unknown {
  // Both tabs may have begun the same collection.
  const base = before === undefined && isPlainObject(current) ? {} : before;
  if (!isPlainObject(base) || !isPlainObject(saved)) return isEqual(before, saved) ? current : saved;
  // Deleted here, or signed out.
  if (!isPlainObject(current)) return current;
  const changes: Record<string, unknown> = {};
  for (const key of Object.keys({ ...base, ...saved })) {
    const value = mergeSaved(base[key], saved[key], current[key]);
    if (value !== current[key]) changes[key] = value;
  }
  if (Object.keys(changes).length === 0) return current;
  const merged = { ...current, ...changes };
  for (const key in changes) if (changes[key] === undefined) delete merged[key];
  return merged;
}
