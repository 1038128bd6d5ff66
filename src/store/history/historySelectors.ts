import type { RootState } from '../types';
import { initialHistoryState } from './historySlice';

export const selectCampgroundHistory = (state: RootState) =>
  (state.history ?? initialHistoryState).campgrounds;
