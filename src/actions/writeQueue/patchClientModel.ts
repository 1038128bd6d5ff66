import omit from 'lodash/omit';
import union from 'lodash/union';
import { NoConnectionError } from '@/api/errors';
import type { Changeset } from '@/store/models/drafts';
import { updateModelsById } from '@/store/models/modelActions';
import type { Resources } from '@/store/models/resources';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { isClientId } from '@/utils/clientIds';
import { withoutBookkeeping } from './clientResource';
import { atOnce, getTurnKey, inTurn } from './inTurn';
import { modelPatch } from './modelPatch';
import { getCurrentId, withCurrentIds } from './serverIds';
import { getAuthor, getStoredModel, keepEditWaiting, requireUser } from './storedModels';
import { type WriteCommand, type WriteResult, writeCommand } from './writeCommand';

/** An edit under way. Fields that a later edit has changed meanwhile are no longer its to set. */
interface Edit {
  key: string;
  overruled: Set<string>;
}

const editsUnderWay = new Set<Edit>();

function overruleEarlierEdits(edit: Edit, changeset: object) {
  for (const earlier of editsUnderWay) {
    if (earlier === edit) return;
    if (earlier.key === edit.key) for (const name in changeset) earlier.overruled.add(name);
  }
}

/** Edits a model of a type that may wait. Without a connection the edit shows at once and is sent later. */
export const patchClientModel = <Type extends keyof Resources>(
  changeset: Changeset<Type>,
): WriteCommand<Resources[Type]> =>
  writeCommand(async (dispatch, getState): Promise<WriteResult<Resources[Type]>> => {
    const { type } = changeset;
    const id = getCurrentId(changeset.id);
    const author = getAuthor(getState(), { type, id });
    const changes = { ...withCurrentIds(withoutBookkeeping(changeset)), id };
    const unsent = isClientId(id) ? getStoredModel(getState(), type, id) : undefined;
    if (unsent && !unsent.markedForDelete) {
      const { editedSinceSent } = unsent;
      const edited = editedSinceSent && {
        editedSinceSent: union(editedSinceSent, Object.keys(omit(changes, ['id', 'type']))),
      };
      dispatch(updateModelsById({ [type]: { [id]: { ...unsent, ...changes, ...edited } } }));
      return { status: 'waiting' };
    }
    // Created here and deleted since: there is nothing left to edit, here or on the server.
    if (isClientId(id)) return { status: 'failed' };

    const edit: Edit = { key: getTurnKey({ type, id }), overruled: new Set() };
    editsUnderWay.add(edit);
    const getChanges = () => ({ ...omit(changes, [...edit.overruled]), id, type }) as Changeset<Type>;

    const send = async (): Promise<WriteResult<Resources[Type]>> => {
      try {
        requireUser(getState(), author);
        return await dispatch(modelPatch(getChanges(), edit.overruled).run);
      } catch (error) {
        if (!(error instanceof NoConnectionError)) throw error;
        const stored = getStoredModel(getState(), type, id);
        if (!stored) return { status: 'failed', error };
        dispatch(keepEditWaiting({ pendingUserId: author, ...stored }, getChanges()));
        overruleEarlierEdits(edit, changes);
        return { status: 'waiting' };
      } finally {
        editsUnderWay.delete(edit);
      }
    };
    // Without a connection the edit must not wait for an answer that may never come.
    return selectIsOffline(getState()) ? atOnce(edit.key, send) : inTurn(edit.key, send);
  });
