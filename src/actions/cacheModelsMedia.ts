import isEmpty from 'lodash/isEmpty';
import pick from 'lodash/pick';
import type { ModelsById } from '@/store/models/types';
import {
  currentUserCanPerformBackgroundDownload,
  selectIsOfflineMode,
} from '@/store/network/networkSelectors';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';

/** The model types whose pictures are kept for use without a connection. */
export const modelTypesWithMediaCache = [
  'campgrounds',
  'lists',
  'reviews',
  'users',
  'badges',
  'userLevelInfo',
];

/** The offline image cache, which lies above this folder and hands itself in. */
export interface MediaCache {
  downloadCachedMedia(models: ModelsById): AppThunk<unknown>;
  /** Empties the cache and the download directory. */
  clearAll(): Promise<unknown>;
}

let mediaCache: MediaCache | undefined;

export const registerMediaCache = (cache: MediaCache) => {
  mediaCache = cache;
};

export const clearMediaCache = () => {
  mediaCache?.clearAll().catch(() => undefined);
};

/** Hands the pictures of fetched models to the offline image cache, without waiting. */
export function cacheModelsMedia(dispatch: AppDispatch, state: RootState, models?: ModelsById) {
  if (!mediaCache || !models || selectIsOfflineMode(state)) return;
  if (!currentUserCanPerformBackgroundDownload(state)) return;
  const cacheable = pick(models, modelTypesWithMediaCache);
  if (!isEmpty(cacheable)) dispatch(mediaCache.downloadCachedMedia(cacheable));
}
