import { getCurrentId } from '@/actions/writeQueue/serverIds';
import { getModelPath, getWritePath } from '@/api/paths';
import { isClientId } from '@/utils/clientIds';
import type { LocationRecord } from '../../LocationRecord';

/** The method and the path by which the place is saved next. */
export function getSubmitUrl({ type, id }: Pick<LocationRecord, 'type' | 'id'>) {
  if (!type) return undefined;
  const path = getWritePath({ type });
  if (!id) return `POST-${path}`;
  const currentId = getCurrentId(id);
  return isClientId(currentId)
    ? `POST-${path}/${currentId}`
    : `PATCH-${getModelPath({ type, id: currentId })}`;
}
