import { getReservation } from '@/actions/fetch';
import type { Draft } from '@/actions/writeQueue/clientResource';
import { createModel } from '@/actions/writeQueue/createModel';
import { type Changeset, patchModel } from '@/actions/writeQueue/modelPatch';
import { postModel } from '@/actions/writeQueue/modelPost';
import { getWriteResult, type WriteCommand, writeCommand } from '@/actions/writeQueue/writeCommand';
import { QuarvelError } from '@/api/errors';

export const postReservation = (reservation: Draft) =>
  createModel('reservations', 'reservations', reservation);

export const patchReservation = (changeset: Changeset) =>
  patchModel(`reservations/${changeset.id}`, changeset);

/** Commits a paid booking. Fails when the server did not take it, so that the caller can try again. */
export const postReservationCommit = ({ id }: { id: string }): WriteCommand<never> =>
  writeCommand<never>(async (dispatch) => {
    const body = { reservationId: id, type: 'reservation-requests' };
    const result = await dispatch(getWriteResult(postModel('reservation-requests', body)));
    await dispatch(getReservation(id));
    if (result.status === 'failed')
      throw result.error ?? new QuarvelError('Unable to commit the reservation');
    return { status: result.status };
  });
