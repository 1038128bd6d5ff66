import type { Answer } from '@/store/requests/types';
import type { AppThunk } from '@/store/types';
import type { QueryParams } from './query';

export type OfflineAnswer = Partial<Answer> | undefined;
export type OfflineRouter = (path: string, params: QueryParams | null) => AppThunk<Promise<OfflineAnswer>>;

let router: OfflineRouter | undefined;

/** The offline database lies above this folder, so it hands its query router in. */
export const registerOfflineRouter = (offlineQueries: OfflineRouter) => {
  router = offlineQueries;
};

export const offlineQueries: OfflineRouter = (path, params) => async (dispatch) =>
  router && dispatch(router(path, params));
