import { updateModelsById } from '@/store/models/modelActions';
import { selectModelsPendingSave } from '@/store/models/modelsSelectors';
import type { RemovalsByType } from '@/store/models/types';
import type { AppThunk } from '@/store/types';

/** Drops everything that waits for a connection. */
export const clearModelsPendingSave = (): AppThunk => (dispatch, getState) => {
  const removals: RemovalsByType = {};
  for (const { id, type } of selectModelsPendingSave(getState())) {
    removals[type] = [...(removals[type] ?? []), { key: 'id', value: id }];
  }
  dispatch(updateModelsById({}, removals));
};
