import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/store/react';
import type { RootState } from '@/store/types';

export type ModelsSelector = (state: RootState) => unknown;

const selectNothing = () => undefined;

/** The models that a form offers as options. */
export const useGetModelsForForm = (selector: ModelsSelector | undefined): unknown =>
  useAppSelector(selector ?? selectNothing, shallowEqual);
