import { createSelector } from 'reselect';
import type { RootState } from '@/store/types';

type ById<T> = Record<string, T> | undefined;
type MaybeId = string | null | undefined;

export const findModel = <T>(models: ById<T>, id: MaybeId): T | undefined => (id ? models?.[id] : undefined);

/** The model that another part of the state names. */
export const selectNamed = <T>(
  selectModels: (state: RootState) => ById<T>,
  selectId: (state: RootState) => MaybeId,
) => createSelector([selectModels, selectId], findModel<T>);
