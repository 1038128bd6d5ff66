import type { Draft } from '@/actions/writeQueue/clientResource';
import { removeStoredModel } from '@/actions/writeQueue/storedModels';
import { createModel } from './createModel';
import { deleteModel } from './modelDelete';
import { type Changeset, patchModel } from './modelPatch';
import { type WriteCommand, writeCommand } from './writeCommand';

export const postVehicle = (vehicle: Draft) => createModel('vehicles', 'vehicles', vehicle);

export const patchVehicle = (changeset: Changeset) => patchModel(`vehicles/${changeset.id}`, changeset);

export const deleteVehicle = (id: string): WriteCommand<unknown> =>
  writeCommand<unknown>(async (dispatch) => {
    const result = await dispatch(deleteModel(`vehicles/${id}`).run);
    if (result.status === 'stored' && result.model) dispatch(removeStoredModel('vehicles', id));
    return result;
  });
