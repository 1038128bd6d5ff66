import { kebabCase } from '@/utils/words';
import { getSaveMediaItemPath } from './paths';

/** Where a model is written. Media are read under one path and written under two. */
export const getWritePath = (model: { type: string; mediaType?: unknown }) =>
  model.type === 'mediaItems' ? getSaveMediaItemPath(model) : kebabCase(model.type);
