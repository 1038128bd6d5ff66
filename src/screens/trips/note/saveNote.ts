import { getWriteResult, patchWaypoint } from '@/actions/write';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import type { Trip } from '@/store/models/resources';
import type { AppThunk } from '@/store/types';
import { TRIP_SAVE_ERROR } from '../constants';
import type { TripStop } from '../types';

type NoteCommand<Result> = (
  stop: TripStop,
  trip: Trip | null | undefined,
  note: string | null,
) => AppThunk<Result>;

/** Tells whether the editor is done with the note. A stop without a place in a trip takes none. */
export const saveNote: NoteCommand<Promise<boolean>> = (stop, trip, note) => async (dispatch) => {
  if (!trip || typeof stop.order !== 'number') return true;
  // Nothing else: the stop may have been moved on another device.
  const command = patchWaypoint({ trip, waypointChangeset: { id: stop.id, note } });
  return (await dispatch(getWriteResult(command))).status === 'stored';
};

/** For a note that was lost after its editor had closed. */
export const offerToSaveNote: NoteCommand<void> = (stop, trip, note) => (dispatch) => {
  const retry = async () => {
    if (!(await dispatch(saveNote(stop, trip, note)))) dispatch(offerToSaveNote(stop, trip, note));
  };
  dispatch(
    showPrompt({
      title: TRIP_SAVE_ERROR,
      description: 'Looks like we had some difficulty saving your note',
      leftButtonConfig: { label: 'Cancel' },
      rightButtonConfig: { label: 'Retry', action: () => void retry() },
    }),
  );
};
