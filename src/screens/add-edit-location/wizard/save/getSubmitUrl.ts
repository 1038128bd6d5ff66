import { getCurrentId } from '@/actions/writeQueue/serverIds';
import { getModelPath, getWritePath } from '@/api/paths';
import { isClientId } from '@/utils/clientIds';
import type { LocationRecord } from '../../LocationRecord';

export type SavedPlace = Pick<LocationRecord, 'type' | 'id' | 'clientId'>;

/** The method and the path by which the place is saved next. */
export function getSubmitUrl({ type, clientId, id = clientId }: SavedPlace) {
  if (!type) return undefined;
  const path = getWritePath({ type });
  if (!id) return `POST-${path}`;
  const currentId = getCurrentId(id);
  return isClientId(currentId)
    ? `POST-${path}/${currentId}`
    : `PATCH-${getModelPath({ type, id: currentId })}`;
}
