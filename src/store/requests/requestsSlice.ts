import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';
import type { ModelsById, RemovalsByType } from '@/store/models/types';
import { isClientId } from '@/utils/clientIds';
import type {
  Answer,
  RequestError,
  RequestMethod,
  RequestRecords,
  RequestStatus,
  RequestsState,
} from './types';

/** Whether a model update takes models of the server out of the store without putting new ones in their place. */
function removesServerModels(models: ModelsById = {}, removals: RemovalsByType = {}): boolean {
  return Object.entries(removals).some(([type, pairs]) =>
    pairs.some(({ key, value }) => {
      if (key !== 'id') return true;
      const id = String(value);
      return !isClientId(id) && !models[type]?.[id];
    }),
  );
}

function dropEtags(records: RequestRecords) {
  for (const record of Object.values(records)) if (record) delete record.etag;
}

export const initialRequestsState: RequestsState = { POST: {}, PATCH: {}, GET: {}, DELETE: {}, PUT: {} };

type AnswerHead = Pick<Answer, 'status'> & { headers?: Answer['headers'] };
type Failure = Error & { status?: number; errors?: RequestError[]; explanation?: RequestError };

function getOutcome(
  answerOrError?: AnswerHead | Error | null,
  isOfflineCache?: boolean,
): Omit<RequestStatus, 'url'> {
  if (isOfflineCache) return { state: 'offlineCache' };
  if (!answerOrError) return { state: 'inFlight' };
  if (answerOrError instanceof Error) {
    const { name, message, status, errors, explanation } = answerOrError as Failure;
    if (name === 'JSONApiError') return { state: 'rejected', errors };
    const { title, detail } = explanation ?? {};
    if (title || detail) return { state: 'rejected', errors: [{ title, detail, status }] };
    return { state: 'rejected', errors: [{ title: message, detail: message, status }] };
  }
  const { headers, status } = answerOrError;
  return { state: 'resolved', etag: headers?.etag, date: headers?.date, status };
}

/** Records how a request stands: without an answer or error it is in flight. */
export const updateRequests = (
  url: string,
  method: RequestMethod,
  answerOrError?: AnswerHead | Error | null,
  isOfflineCache?: boolean,
  clientId?: string,
) => ({
  type: ActionTypes.UPDATE_REQUESTS,
  payload: { requestStatus: { url, clientId, ...getOutcome(answerOrError, isOfflineCache) }, method },
});

export const clearRequest = (url: string, method: RequestMethod) => ({
  type: ActionTypes.CLEAR_REQUEST,
  payload: { url, method },
});

/** All is to be loaded anew, lists from their first page. */
export const forgetLoads = () => ({ type: ActionTypes.FORGET_LOADS });

type ModelsUpdate = { models?: ModelsById; removeFromModels?: RemovalsByType };

export const requestsReducer = createSliceReducer(initialRequestsState, {
  UPDATE_REQUESTS: (
    state,
    { requestStatus, method }: { requestStatus: RequestStatus; method: RequestMethod },
  ) => {
    const { url, clientId, state: progress } = requestStatus;
    const key = method === 'POST' && clientId ? `${url}/${clientId}` : url;
    // Whoever sent it has gone: the refusal would greet the next user of the form.
    if (progress === 'rejected' && state[method][key] === null) return;
    state[method][key] = requestStatus;
  },
  CLEAR_REQUEST: (state, { url, method }: { url: string; method: RequestMethod }) => {
    state[method][url] = null;
  },
  FORGET_LOADS: (state) => {
    state.GET = {};
  },
  FORGET_ACCOUNT: () => initialRequestsState,
  // A 304 would otherwise keep a removed model missing for good.
  UPDATE_MODELS_BY_ID: (state, { models, removeFromModels }: ModelsUpdate) => {
    if (removesServerModels(models, removeFromModels)) dropEtags(state.GET);
  },
});
