import { updateModelsById } from '@/store/models/modelActions';
import type { Model } from '@/store/models/types';
import { firstObject } from '@/utils/objects';
import type { Draft } from './clientResource';
import { postModel } from './modelPost';
import { type WriteCommand, writeCommand } from './writeCommand';

/** Creates a model that has no parents to keep in step, and stores the answer. Needs a connection. */
export const createModel = (path: string, type: string, model: Draft): WriteCommand =>
  writeCommand(async (dispatch) => {
    const result = await dispatch(postModel(path, model).run);
    if (result.status !== 'stored') return result;
    if (result.model) dispatch(updateModelsById(result.model));
    return { status: 'stored', model: firstObject<Model>(result.model?.[type]) };
  });
