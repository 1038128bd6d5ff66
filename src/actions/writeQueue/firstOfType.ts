import type { Resources } from '@/store/models/resources';
import type { ModelsById } from '@/store/models/types';
import { firstObject } from '@/utils/objects';

/** The model that an answer is about. */
export const firstOfType = <Type extends keyof Resources>(models: ModelsById | undefined, type: Type) =>
  firstObject(models?.[type]) as Resources[Type] | undefined;
