import { useCallback } from 'react';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useAppDispatch } from '@/store/react';

/** Asks before one stop of a trip takes the place of another. */
export function useReplaceWaypointPrompt() {
  const dispatch = useAppDispatch();
  return useCallback(
    (action: () => void) =>
      dispatch(
        showPrompt({
          title: 'Are you sure you want to replace this stop?',
          leftButtonConfig: { label: 'Cancel' },
          rightButtonConfig: { label: 'Replace', action },
        }),
      ),
    [dispatch],
  );
}
