import type { Draft } from '@/store/models/drafts';
import type { WaitingType } from '@/store/models/modelTypes';
import type { Resources } from '@/store/models/resources';
import type { AppThunk } from '@/store/types';
import { isClientId } from '@/utils/clientIds';
import type { AnyDraft } from './clientResource';
import type { Prepare } from './createOnServer';
import { getTurnKey, inTurn } from './inTurn';
import { sendNew } from './sendNew';
import { sendWaiting } from './sendWaiting';
import type { Creation } from './storeCreated';

/** Creates a model of a type that may wait, or sends one that has been waiting. */
export function createWaitable<Type extends WaitingType>(draft: Draft<Type>, prepare?: Prepare) {
  const model: AnyDraft = draft;
  const { type, id } = model;
  const command: AppThunk<Promise<Creation>> = (dispatch) =>
    isClientId(id)
      ? inTurn(getTurnKey({ type, id }), () => dispatch(sendWaiting({ type, id }, prepare)))
      : dispatch(sendNew(model, prepare));
  // The server answers with the type that it was sent.
  return command as AppThunk<Promise<Creation<Resources[Type]>>>;
}
