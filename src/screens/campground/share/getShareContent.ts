import type { ShareContent } from '@/platform/share';
import type { List, MediaItem, Review, Trip } from '@/store/models/resources';
import { isIos } from '@/utils/platform';
import { type LinkedCampground, webPaths } from './webLinks';

export type SharedModel =
  | { type: 'campgrounds'; campground: LinkedCampground }
  | { type: 'reviews'; review: Pick<Review, 'id' | 'title'>; campground: LinkedCampground }
  | {
      type: 'mediaItems';
      mediaItem: Pick<MediaItem, 'id' | 'caption' | 'mediaType'>;
      campground: LinkedCampground;
    }
  | { type: 'lists'; list: Pick<List, 'slug' | 'title'> }
  | { type: 'trips'; trip: Pick<Trip, 'id' | 'name'> };

interface Described {
  path: string;
  subject: string;
  title?: string | null;
}

function describe(model: SharedModel): Described | undefined {
  switch (model.type) {
    case 'campgrounds':
      return {
        path: webPaths.campground(model.campground),
        subject: 'this campground',
        title: model.campground.name,
      };
    case 'reviews':
      return {
        path: webPaths.review(model.campground, model.review.id),
        subject: 'this review',
        title: model.review.title,
      };
    case 'mediaItems':
      return {
        path: webPaths.mediaItem(model.campground, model.mediaItem.id),
        subject: `this ${model.mediaItem.mediaType}`,
        title: model.mediaItem.caption,
      };
    case 'lists':
      return { path: webPaths.list(model.list.slug), subject: 'this list', title: model.list.title };
    case 'trips':
      return { path: webPaths.trip(model.trip.id), subject: 'my trip', title: model.trip.name };
    default:
      return undefined;
  }
}

/** What the share sheet is given for a model. The sheet of iOS takes the link apart from the message. */
export function getShareContent(model: SharedModel, webHost: string): ShareContent {
  const described = describe(model);
  if (!described) return {};
  const url = `${webHost.replace(/\/$/, '')}/${described.path}`;
  const sentence = `Check out ${described.subject} on The Quarvel!`;
  const title = described.title ?? '';
  return { url, message: isIos ? sentence : `${sentence} ${url}`, title, subject: title };
}
