import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { NoteEditor } from '@/screens/lists/note/NoteEditor';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectDisplayedTrip } from '../state/displayedTrip';
import { offerToSaveNote, saveNote } from './saveNote';

/** The note to one stop of a trip. */
export function EditWaypointNoteScreen() {
  const { waypoint } = useRouteParams<'EditWaypointNote'>();
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  const trip = useAppSelector(selectDisplayedTrip);
  if (!waypoint) return null;
  return (
    <NoteEditor
      note={waypoint.note}
      fieldId={`waypoint_note_${waypoint.id}`}
      saveEventID="save_waypoint_note"
      formSubmitUrl={`PATCH-waypoints/${waypoint.id}`}
      write={(note) => dispatch(saveNote(waypoint, trip, note))}
      onDone={(_, hasClosed) => {
        if (!hasClosed) navigation.goBack();
      }}
      onLost={(note) => dispatch(offerToSaveNote(waypoint, trip, note))}
    />
  );
}
