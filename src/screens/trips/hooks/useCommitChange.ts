/*
 * Passes a change and the text for its failure on to commitChange, through a guarded callback that
 * components can call.
 */
import { useGuardedCallback } from '@/components/hooks';
import { useAppDispatch } from '@/store/react';
import { commitChange, type TripChange } from '../commands/commitChange';

export function useCommitChange() {
  const dispatch = useAppDispatch();
  return useGuardedCallback(
    (change: TripChange, description: string) => dispatch(commitChange(change, description)),
    [dispatch],
  );
}
