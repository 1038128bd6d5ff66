import { getReservation } from '@/actions/fetch';
import { createModel } from '@/actions/writeQueue/createModel';
import { patchModel } from '@/actions/writeQueue/modelPatch';
import { postModel } from '@/actions/writeQueue/modelPost';
import { getWriteResult, type WriteCommand, writeCommand } from '@/actions/writeQueue/writeCommand';
import { QuarvelError } from '@/api/errors';
import type { Changeset, Draft } from '@/store/models/drafts';

export const postReservation = (reservation: Draft<'reservations'>) => createModel(reservation);

export const patchReservation = (changeset: Changeset<'reservations'>) => patchModel(changeset);

/** Commits a paid booking. Fails when the server did not take it, so that the caller can try again. */
export const postReservationCommit = ({ id }: { id: string }): WriteCommand<never> =>
  writeCommand<never>(async (dispatch) => {
    const command = postModel({ reservationId: id, type: 'reservation-requests' });
    const result = await dispatch(getWriteResult(command));
    await dispatch(getReservation(id));
    if (result.status === 'stored') return { status: 'stored' };
    const error = result.status === 'failed' ? result.error : undefined;
    // Without a message: the checkout has its own words for campers.
    throw error ?? new QuarvelError();
  });
