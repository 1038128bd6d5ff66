import { getModelPath } from '@/api/paths';
import { getShownErrors } from '@/components/form/FormRequestError';
import { selectModelsByTypeById } from '@/store/models/modelsSelectors';
import { getParents } from '@/store/models/modelTypes';
import type { ClientResource, Model } from '@/store/models/types';
import type { RequestError } from '@/store/requests/types';
import type { RootState } from '@/store/types';
import { isClientId } from '@/utils/clientIds';

function getRequest({ requests }: RootState, model: Model & Partial<ClientResource>) {
  const method = model.markedForDelete ? 'DELETE' : 'PATCH';
  return requests[isClientId(model.id) ? 'POST' : method][getModelPath(model)];
}

/** Why the server takes a waiting write not, or the new model that it belongs to. */
export function getChangeRefusal(
  state: RootState,
  model: Model & Partial<ClientResource>,
): RequestError | undefined {
  const [refusal = model.refused?.reason] = getShownErrors(getRequest(state, model) ?? null, true);
  if (refusal) return refusal;
  for (const { type, id } of getParents(model)) {
    const parent = isClientId(id) && selectModelsByTypeById(state)[type]?.[id];
    const inherited = parent && getChangeRefusal(state, parent);
    if (inherited) return inherited;
  }
}
