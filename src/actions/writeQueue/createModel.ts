import type { Draft } from '@/store/models/drafts';
import { updateModelsById } from '@/store/models/modelActions';
import type { Resources } from '@/store/models/resources';
import { firstOfType } from './firstOfType';
import { postModel } from './modelPost';
import { type WriteCommand, writeCommand } from './writeCommand';

/** Creates a model that has no parents to keep in step, and stores the answer. Needs a connection. */
export const createModel = <Type extends keyof Resources>(
  draft: Draft<Type>,
): WriteCommand<Resources[Type]> =>
  writeCommand(async (dispatch) => {
    const result = await dispatch(postModel(draft).run);
    if (result.status !== 'stored') return result;
    if (result.model) dispatch(updateModelsById(result.model));
    return { status: 'stored', model: firstOfType(result.model, draft.type) };
  });
