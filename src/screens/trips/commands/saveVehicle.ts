import omit from 'lodash/omit';
import type { Changeset, Draft } from '@/actions/write';
import { QuarvelError, ResourceNotFoundError, WrongAuthenticationError } from '@/api/errors';
import { selectVehicles } from '@/store/models/selectors';
import { updateOrvoSettings } from '@/store/orvo/orvoSlice';
import type { AppThunk } from '@/store/types';
import { TRIP_SAVE_ERROR } from '../constants';
import type { AddUndo } from '../state/tripUndoSlice';
import type { VehicleAttributes } from '../types';
import { change, create } from './undoableWrites';

type Attributes = Omit<VehicleAttributes, 'saveVehicle'>;

const patchKnownVehicle =
  (vehicle: Attributes, addUndo: AddUndo): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const former = selectVehicles(getState())?.[String(vehicle.id)];
    const changeset = { ...vehicle, type: 'vehicles' } as Changeset<'vehicles'>;
    const result = await dispatch(change(changeset, former, addUndo));
    if (result.status === 'stored' && result.model) return result.model.id;
    const error = result.status === 'failed' ? result.error : undefined;
    // Deleted elsewhere, or another user's: its details live on in a new one.
    if (error instanceof ResourceNotFoundError || error instanceof WrongAuthenticationError) return undefined;
    throw new QuarvelError(TRIP_SAVE_ERROR);
  };

/** Saves the vehicle of a trip. */
export const saveVehicle =
  (
    { saveVehicle: _isRemembered, ...vehicle }: VehicleAttributes,
    addUndo: AddUndo,
  ): AppThunk<Promise<string>> =>
  async (dispatch) => {
    const known = vehicle.id ? await dispatch(patchKnownVehicle(vehicle, addUndo)) : undefined;
    if (known) return known;
    const draft = { ...omit(vehicle, ['id', 'userId']), type: 'vehicles' } as Draft<'vehicles'>;
    return (await dispatch(create(draft, addUndo))).id;
  };

/** Remembers the vehicle of a saved trip for the next one, where the user wants that. */
export const rememberVehicle =
  (vehicle: VehicleAttributes | undefined, id?: string): AppThunk =>
  (dispatch) => {
    if (vehicle?.saveVehicle && id) dispatch(updateOrvoSettings({ key: 'savedVehicleId', value: id }));
  };
