import omit from 'lodash/omit';
import { type Changeset, type Draft, deleteVehicle, patchVehicle, postVehicle } from '@/actions/write';
import { QuarvelError, ResourceNotFoundError, WrongAuthenticationError } from '@/api/errors';
import { selectVehicles } from '@/store/models/selectors';
import { selectSavedVehicleId } from '@/store/orvo/orvoSelectors';
import { updateOrvoSettings } from '@/store/orvo/orvoSlice';
import type { AppThunk } from '@/store/types';
import { generateClientId } from '@/utils/clientIds';
import { TRIP_SAVE_ERROR } from '../constants';
import type { VehicleAttributes } from '../types';
import { create } from './create';
import type { AddUndo } from './undo';

type Attributes = Omit<VehicleAttributes, 'saveVehicle'>;

const patchKnownVehicle =
  (vehicle: Attributes, addUndo: AddUndo): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const former = selectVehicles(getState())?.[String(vehicle.id)];
    if (former) addUndo(patchVehicle(former as Changeset<'vehicles'>));
    const result = await dispatch(patchVehicle(vehicle as Changeset<'vehicles'>).run);
    if (result.status === 'stored' && result.model) return result.model.id;
    const error = result.status === 'failed' ? result.error : undefined;
    // Deleted elsewhere, or another user's: its details live on in a new one.
    if (error instanceof ResourceNotFoundError || error instanceof WrongAuthenticationError) return undefined;
    throw new QuarvelError(TRIP_SAVE_ERROR);
  };

const createVehicle =
  (vehicle: Attributes, addUndo: AddUndo): AppThunk<Promise<string>> =>
  async (dispatch) => {
    const details = omit(vehicle, ['id', 'userId']);
    const draft = { ...details, type: 'vehicles', clientId: generateClientId() } as Draft<'vehicles'>;
    const { id } = await dispatch(create({ post: postVehicle(draft), remove: deleteVehicle, addUndo }));
    return id;
  };

/** Saves the vehicle of a trip, and remembers it for the next one where the user wants that. */
export const saveVehicle =
  (values: VehicleAttributes, addUndo: AddUndo): AppThunk<Promise<string>> =>
  async (dispatch, getState) => {
    const { saveVehicle: isRemembered, ...vehicle } = values;
    const known = vehicle.id ? await dispatch(patchKnownVehicle(vehicle, addUndo)) : undefined;
    const id = known ?? (await dispatch(createVehicle(vehicle, addUndo)));
    if (isRemembered) {
      const former = selectSavedVehicleId(getState());
      if (!known)
        addUndo(async () => dispatch(updateOrvoSettings({ key: 'savedVehicleId', value: former ?? null })));
      dispatch(updateOrvoSettings({ key: 'savedVehicleId', value: id }));
    }
    return id;
  };
