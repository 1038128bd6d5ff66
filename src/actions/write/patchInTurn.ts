import { getTurnKey, inTurn } from '@/actions/writeQueue/inTurn';
import { patchModel } from '@/actions/writeQueue/modelPatch';
import { type WriteCommand, writeCommand } from '@/actions/writeQueue/writeCommand';
import type { Changeset } from '@/store/models/drafts';
import type { Resources } from '@/store/models/resources';

/** Edits a model with a connection. The edit before it is answered first, or the older one could win. */
export const patchInTurn = <Type extends keyof Resources>(
  changeset: Changeset<Type>,
): WriteCommand<Resources[Type]> =>
  writeCommand((dispatch) => inTurn(getTurnKey(changeset), () => dispatch(patchModel(changeset).run)));
