import { useCallback } from 'react';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useAppDispatch } from '@/store/react';

/** Asks before a stop is taken out of a trip. */
export function useDeleteWaypointBySubjectPrompt() {
  const dispatch = useAppDispatch();
  return useCallback(
    (action: () => void) =>
      dispatch(
        showPrompt({
          title: 'Are you sure you want to delete this stop?',
          leftButtonConfig: { label: 'Cancel' },
          rightButtonConfig: { label: 'Delete', action },
        }),
      ),
    [dispatch],
  );
}
