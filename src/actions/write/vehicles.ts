import { createModel } from '@/actions/writeQueue/createModel';
import { deleteModel } from '@/actions/writeQueue/modelDelete';
import { patchModel } from '@/actions/writeQueue/modelPatch';
import { removeStoredModel } from '@/actions/writeQueue/storedModels';
import { type WriteCommand, writeCommand } from '@/actions/writeQueue/writeCommand';
import type { Changeset, Draft } from '@/store/models/drafts';

export const postVehicle = (vehicle: Draft<'vehicles'>) => createModel(vehicle);

export const patchVehicle = (changeset: Changeset<'vehicles'>) => patchModel(changeset);

export const deleteVehicle = (id: string): WriteCommand<unknown> =>
  writeCommand<unknown>(async (dispatch) => {
    const result = await dispatch(deleteModel({ type: 'vehicles', id }).run);
    if (result.status === 'stored' && result.model) dispatch(removeStoredModel('vehicles', id));
    return result;
  });
