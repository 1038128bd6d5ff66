import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';

/** Media items whose file is in cloud storage and whose processing the server has not finished. */
export interface UploadQueueState {
  queue: string[];
}

export const initialUploadQueueState: UploadQueueState = { queue: [] };

export const addUploadToQueue = (id: string) => ({ type: ActionTypes.ADD_UPLOAD_TO_QUEUE, payload: id });
export const removeUploadFromQueue = (id: string) => ({
  type: ActionTypes.REMOVE_UPLOAD_FROM_QUEUE,
  payload: id,
});
export const initializeUploadQueue = (ids?: string[]) => ({
  type: ActionTypes.INITIALIZE_UPLOAD_QUEUE,
  payload: ids,
});

export const uploadQueueReducer = createSliceReducer(initialUploadQueueState, {
  ADD_UPLOAD_TO_QUEUE: (state, id: string) => {
    if (!state.queue.includes(id)) state.queue.push(id);
  },
  REMOVE_UPLOAD_FROM_QUEUE: (state, id: string) => {
    state.queue = state.queue.filter((queued) => queued !== id);
  },
  INITIALIZE_UPLOAD_QUEUE: (state, ids: string[] = []) => {
    state.queue = ids;
  },
});
