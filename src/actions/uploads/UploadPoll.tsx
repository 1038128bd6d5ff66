import isEmpty from 'lodash/isEmpty';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { selectMediaItems } from '@/store/models/selectors';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import { selectUploadQueue } from '@/store/uploadQueue/uploadQueueSelectors';
import { initializeUploadQueue } from '@/store/uploadQueue/uploadQueueSlice';
import { pollUpload } from './pollUpload';

/** Milliseconds between the end of one pass and the next. */
export const TIMEOUT = 6000;

/** After a restart: items whose file the server has, but has not processed. */
const queueUnprocessedItems = (): AppThunk => (dispatch, getState) => {
  const ids = Object.values(selectMediaItems(getState()) ?? {})
    .filter(({ path, media }) => !path && isEmpty(media))
    .map(({ id }) => id);
  if (ids.length > 0) dispatch(initializeUploadQueue(ids));
};

const pollAll = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  for (const id of selectUploadQueue(getState())) await dispatch(pollUpload(id));
};

/** Follows uploaded photos and videos until the server has processed them. Draws nothing. */
export function UploadPoll() {
  const store = useStore<RootState>();

  useEffect(() => {
    const dispatch = store.dispatch as AppDispatch;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isMounted = true;
    const runPass = async () => {
      await dispatch(pollAll());
      if (isMounted) timer = setTimeout(runPass, TIMEOUT);
    };
    dispatch(queueUnprocessedItems());
    runPass();
    return () => {
      isMounted = false;
      clearTimeout(timer);
    };
  }, [store]);

  return null;
}
