import type { ModelsById, RemovalsByType } from '@/store/models/types';
import { isClientId } from '@/utils/clientIds';
import type { RequestRecords } from './types';

/** Whether a model update takes models of the server out of the store without putting new ones in their place. */
export function removesServerModels(models: ModelsById = {}, removals: RemovalsByType = {}): boolean {
  return Object.entries(removals).some(([type, pairs]) =>
    pairs.some(({ key, value }) => {
      if (key !== 'id') return true;
      const id = String(value);
      return !isClientId(id) && !models[type]?.[id];
    }),
  );
}

export function dropEtags(records: RequestRecords) {
  for (const record of Object.values(records)) if (record) delete record.etag;
}
