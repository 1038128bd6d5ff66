/*
 * Reads the map configuration, with the defaults as fallback, and counts the layers that are on.
 */
import { createSelector } from 'reselect';
import { selectHasOfflineMaps } from '@/offline/mapPacksSlice';
import type { RootState } from '@/store/types';
import { initialMapConfigState } from './mapConfigSlice';

export const selectMapConfig = (state: RootState) => state.mapConfig ?? initialMapConfigState;

/**
 * `style` is a string, so it is never counted. With `att` and `offline` on, the count is 1 without
 * downloaded maps and 2 with them.
 */
export const selectActiveLayersCount = createSelector(
  [selectMapConfig, selectHasOfflineMaps],
  ({ offline, ...layers }, hasOfflineMaps) =>
    Object.values(layers).filter((value) => value === true).length +
    (offline === true && hasOfflineMaps ? 1 : 0),
);
