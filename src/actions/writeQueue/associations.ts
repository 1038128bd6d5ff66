import { selectDisplayedModels } from '@/store/models/modelsSelectors';
import { getParents } from '@/store/models/modelTypes';
import type { Model } from '@/store/models/types';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { GetState } from '@/store/types';
import type { AnyDraft } from './clientResource';

/** A parent whose child list, and whose counter when one is named, a write changes. */
export interface Association {
  association: Model;
  countPath?: string;
}

/** The stored parents of a model that the signed-in user writes, once for each counter of theirs. */
export function getModelAssociations(getState: GetState, model: AnyDraft): Association[] {
  const models = selectDisplayedModels(getState());
  return getParents(model).flatMap(({ type, id, counters, isUnlisted }) => {
    const parentId = type === 'users' ? selectCurrentUserId(getState()) : id;
    const association = models[type]?.[String(parentId)];
    if (!association || isUnlisted) return [];
    return counters.length > 0
      ? counters.map((countPath) => ({ association, countPath }))
      : [{ association }];
  });
}
