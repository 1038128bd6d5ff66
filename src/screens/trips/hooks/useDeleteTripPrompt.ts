/*
 * Returns a function that opens a prompt, and hands the deletion to its Delete button as the
 * action. The deletion closes the trip's screen first and sends the request last, without waiting
 * for an answer.
 */
import { deleteTrip, getWriteResult } from '@/actions/write';
import { useOfflineGuardedCallback } from '@/components';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppStore } from '@/store/react';
import { selectDisplayedTripId } from '@/store/ui/uiSelectors';
import { updateUI } from '@/store/ui/uiSlice';

/** Deletes the displayed trip and leaves its screen. A trip that could not be deleted stays in the list. */
export function useDeleteTripPrompt() {
  const { dispatch, getState } = useAppStore();
  const { goBack } = useSafeNavigation();
  const removeTrip = useOfflineGuardedCallback(
    () => {
      // The id is read at the press and kept, because displayedTripId is cleared before the
      // request needs it.
      const id = selectDisplayedTripId(getState());
      if (!id) return;
      goBack();
      // Once this is null, selectors for the displayed trip no longer look up the one being
      // deleted.
      dispatch(updateUI({ displayedTripId: null }));
      void dispatch(getWriteResult(deleteTrip(id)));
    },
    { audience: { offlineUser: true }, showGenericOfflineNotice: true },
  );
  return () =>
    dispatch(
      showPrompt({
        title: 'Delete Trip',
        description: 'Are you sure you want to delete your trip?',
        leftButtonConfig: { label: 'Cancel' },
        rightButtonConfig: {
          label: 'Delete',
          fontColor: '$colors-interactionErrorRed',
          action: removeTrip,
        },
      }),
    );
}
