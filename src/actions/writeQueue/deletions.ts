import { getTurnKey } from './inTurn';

type Key = { type: string; id?: unknown };

const underWay = new Set<string>();

/** While a model is being deleted, nothing is sent that would hang on it. */
export const isBeingDeleted = (model: Key) => underWay.has(getTurnKey(model));

export async function whileDeleting<T>(model: Key, deletion: () => Promise<T>): Promise<T> {
  const key = getTurnKey(model);
  underWay.add(key);
  try {
    return await deletion();
  } finally {
    underWay.delete(key);
  }
}
