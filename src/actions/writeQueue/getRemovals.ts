import { getOwnedTypes } from '@/store/models/modelTypes';
import type { RemovalsByType } from '@/store/models/types';

/** A model, and what the server deletes along with it. */
export function getRemovals({ type, id }: { type: string; id: string }): RemovalsByType {
  const removals: RemovalsByType = { [type]: [{ key: 'id', value: id }] };
  for (const child of getOwnedTypes(type)) removals[child.type] = [{ key: child.field, value: id }];
  return removals;
}
