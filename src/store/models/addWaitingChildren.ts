import { kebabCase } from '@/utils/words';
import { isUploadComplete } from './isUploadComplete';
import { getParents } from './modelTypes';
import type { ActiveModelIds, Model, ModelMap } from './types';

/** Child lists with the models that the server does not list yet, at their ends. */
export function addWaitingChildren(
  stored: ActiveModelIds,
  pending: Model[],
  mediaItems: ModelMap = {},
): ActiveModelIds {
  const uploading = Object.values(mediaItems).filter(
    (item) => item.mediaUrl && !item.pendingSave && !isUploadComplete(item),
  );
  const children = [...pending, ...uploading].filter((model) => !model.markedForDelete);
  let lists = stored;
  for (const child of children) {
    for (const { type, id: parentId, isUnlisted } of getParents(child)) {
      const parentKey = kebabCase(type);
      const ids = lists[child.type]?.[parentKey]?.[String(parentId)] ?? [];
      if (isUnlisted || !parentId || ids.includes(child.id)) continue;
      lists = {
        ...lists,
        [child.type]: {
          ...lists[child.type],
          [parentKey]: { ...lists[child.type]?.[parentKey], [String(parentId)]: [...ids, child.id] },
        },
      };
    }
  }
  return lists;
}
