import type { Draft } from '@/actions/writeQueue/clientResource';
import { createModel } from '@/actions/writeQueue/createModel';
import { deleteModel } from '@/actions/writeQueue/modelDelete';
import { type Changeset, patchModel } from '@/actions/writeQueue/modelPatch';
import { removeStoredModel } from '@/actions/writeQueue/storedModels';
import { type WriteCommand, writeCommand } from '@/actions/writeQueue/writeCommand';

export const postVehicle = (vehicle: Draft) => createModel('vehicles', 'vehicles', vehicle);

export const patchVehicle = (changeset: Changeset) => patchModel(`vehicles/${changeset.id}`, changeset);

export const deleteVehicle = (id: string): WriteCommand<unknown> =>
  writeCommand<unknown>(async (dispatch) => {
    const result = await dispatch(deleteModel(`vehicles/${id}`).run);
    if (result.status === 'stored' && result.model) dispatch(removeStoredModel('vehicles', id));
    return result;
  });
