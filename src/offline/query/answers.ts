import { selectModelsByTypeById } from '@/store/models/modelsSelectors';
import type { Model, ModelsById } from '@/store/models/types';
import type { RootState } from '@/store/types';

export const returnApiResponse = <Data>(data: Data) => ({ status: 200, data });

/** The records as the server's models. What the store knows of them stays: it may be newer, or wait to be sent. */
export function returnQuarvelModelInstanceResponse(records: Model[], state: RootState) {
  const stored = selectModelsByTypeById(state);
  const models: ModelsById = {};
  for (const record of records) {
    const { type, id } = record;
    models[type] ??= {};
    models[type][id] = { ...record, ...stored[type]?.[id] };
  }
  return returnApiResponse({ models });
}
