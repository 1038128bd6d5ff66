import omit from 'lodash/omit';
import {
  type Changeset,
  type Draft,
  getWriteResult,
  patchCampground,
  patchDumpStation,
  patchWaterStation,
  postCampground,
  postDumpStation,
  postWaterStation,
  type WriteCommand,
  type WriteResult,
} from '@/actions/write';
import { deleteClientModel } from '@/actions/writeQueue/deleteClientModel';
import { getStoredModel, keepEditWaiting } from '@/actions/writeQueue/storedModels';
import { keepNew } from '@/actions/writeQueue/storeWaiting';
import type { AppThunk } from '@/store/types';
import { generateClientId, isClientId } from '@/utils/clientIds';
import type { LocationModel, LocationRecord } from '../../LocationRecord';
import type { LocationModelType } from '../../locationTypeOptions';

/** What only the forms ask; the answers are in other fields. */
const formOnlyFields = [
  'seasonStartDay',
  'seasonStartMonth',
  'seasonEndDay',
  'seasonEndMonth',
  'hasLocationFeatures',
  'hasReservationContact',
  'savedAs',
];

interface Commands {
  post(draft: object): WriteCommand<LocationModel>;
  patch(changeset: object): WriteCommand<LocationModel>;
}

const commands: Record<LocationModelType, Commands> = {
  campgrounds: {
    post: (draft) => postCampground(draft as Draft<'campgrounds'>),
    patch: (changeset) => patchCampground(changeset as Changeset<'campgrounds'>),
  },
  waterStations: {
    post: (draft) => postWaterStation(draft as Draft<'waterStations'>),
    patch: (changeset) => patchWaterStation(changeset as Changeset<'waterStations'>),
  },
  dumpStations: {
    post: (draft) => postDumpStation(draft as Draft<'dumpStations'>),
    patch: (changeset) => patchDumpStation(changeset as Changeset<'dumpStations'>),
  },
};

/** Changes a place that the server has, or saves a new one, as often as its form likes. */
export const saveLocation =
  (record: LocationRecord): AppThunk<Promise<WriteResult<LocationModel>>> =>
  async (dispatch) => {
    const { type, id, clientId = generateClientId(), savedAs } = record;
    if (!type || !Object.hasOwn(commands, type)) throw new Error('Invalid type');
    const { post, patch } = commands[type];
    const sent = omit(record, formOnlyFields);
    if (id && !isClientId(id)) return dispatch(getWriteResult(patch(sent)));
    const draft = { ...omit(sent, 'id'), type, clientId: id ?? clientId };
    dispatch(keepNew(draft));
    if (savedAs && savedAs.type !== type) dispatch(getWriteResult(deleteClientModel(savedAs)));
    return dispatch(getWriteResult(post(draft)));
  };

/** Lets a change of a listed place wait that got no proper answer, when nobody is there to save it again. */
export const keepEdit =
  (record: LocationRecord, pendingUserId: string | null): AppThunk =>
  (dispatch, getState) => {
    const stored = getStoredModel(getState(), String(record.type), record.id);
    if (!stored || isClientId(stored.id)) return;
    dispatch(keepEditWaiting({ pendingUserId, ...stored }, omit(record, formOnlyFields)));
  };
