import type { RootState } from '@/store/rootReducer';
import { initialUploadQueueState } from './uploadQueueSlice';

export const selectUploadQueue = (state: RootState) => (state.uploadQueue ?? initialUploadQueueState).queue;
