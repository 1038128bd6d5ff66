import { kebabCase } from '@/utils/words';
import { isUploadComplete } from './isUploadComplete';
import type { ActiveModelIds, Model, ModelMap } from './types';

type Parent = [parentKey: string, parentId: unknown];

/** Stations have media of their own, and a station and a campground may share an id. */
function getMediaSubjectKey({ subjectType }: Model): string {
  const key = kebabCase(String(subjectType ?? ''));
  return key.startsWith('water-station') || key.startsWith('dump-station')
    ? key.replace(/s?$/, 's')
    : 'campgrounds';
}

function getParents(model: Model): Parent[] {
  switch (model.type) {
    case 'reviews':
      return [
        ['campgrounds', model.subjectId],
        ['users', model.authorId],
      ];
    case 'mediaItems':
      return [
        [getMediaSubjectKey(model), model.subjectId],
        ['reviews', model.reviewId],
        ['users', model.authorId],
      ];
    case 'lists':
      return [['users', model.authorId]];
    case 'listItems':
      return [['lists', model.listId]];
    default:
      return [];
  }
}

/** Child lists with the models that the server does not list yet, at their ends. */
export function addWaitingChildren(
  stored: ActiveModelIds,
  pending: Model[],
  mediaItems: ModelMap = {},
): ActiveModelIds {
  const uploading = Object.values(mediaItems).filter((item) => item.mediaUrl && !isUploadComplete(item));
  const children = [...pending, ...uploading].filter((model) => !model.markedForDelete);
  let lists = stored;
  for (const child of children) {
    for (const [parentKey, parentId] of getParents(child)) {
      const ids = lists[child.type]?.[parentKey]?.[String(parentId)] ?? [];
      if (!parentId || ids.includes(child.id)) continue;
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
