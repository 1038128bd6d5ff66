import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';
import type { Changeset, Draft } from '@/store/models/drafts';

export type CreatedType = 'trips' | 'vehicles' | 'waypoints';

/**
 * What takes back one request of a change: removes what it has created, or restores what it has changed. A creation
 * without an id had no answer.
 */
export type UndoStep = { remove: Draft<CreatedType> } | { restore: Changeset<CreatedType> };

/** Takes note of how to take back what has just been done. */
export type AddUndo = (step: UndoStep) => void;

export type PendingStep = UndoStep & { userId: string | null; refusals?: number };

/** What failed changes have left on the server. Saved, as the connection may come back after the app was closed. */
const initialTripUndoState = { steps: [] as PendingStep[] };

export const tripUndoReducer = createSliceReducer(initialTripUndoState, {
  [ActionTypes.SET_TRIP_UNDO]: (_, steps: PendingStep[]) => ({ steps }),
});

export const setTripUndo = (payload: PendingStep[]) => ({ type: ActionTypes.SET_TRIP_UNDO, payload });
