import {
  getCampground,
  getDumpStation,
  getList,
  getListItemsForList,
  getReview,
  getWaterStation,
} from '@/actions/fetch';
import { getModels } from '@/actions/getModels';
import type { AnyDraft } from '@/actions/writeQueue/clientResource';
import type { WriteCommand } from '@/actions/writeQueue/writeCommand';
import { pathSegment } from '@/api/paths';
import type { WaitingType } from '@/store/models/modelTypes';
import type { Model } from '@/store/models/types';
import type { AppThunk } from '@/store/types';
import { postCampground, postDumpStation, postWaterStation } from './campgrounds';
import { postListItem } from './listItems';
import { postList } from './lists';
import { postWaitingMediaItem } from './mediaItems';
import { postReview } from './reviews';

interface WaitingCommands {
  post(model: AnyDraft): WriteCommand<unknown>;
  /** Gets the server's copy. */
  fetch(model: Model): AppThunk<Promise<void>>;
}

const commands: Record<WaitingType, WaitingCommands> = {
  campgrounds: { post: postCampground, fetch: ({ id }) => getCampground(id) },
  waterStations: { post: postWaterStation, fetch: ({ id }) => getWaterStation(id) },
  dumpStations: { post: postDumpStation, fetch: ({ id }) => getDumpStation(id) },
  mediaItems: {
    post: postWaitingMediaItem,
    fetch: ({ id }) => getModels({ path: `media-items/${pathSegment(id)}`, modelTypeOverride: 'mediaItems' }),
  },
  reviews: { post: postReview, fetch: ({ id }) => getReview(id) },
  lists: { post: postList, fetch: ({ id }) => getList(id) },
  listItems: { post: postListItem, fetch: ({ listId }) => getListItemsForList(String(listId)) },
};

/** What creates and fetches the models of a type that may wait. Edits and deletions are the same for all. */
export const getWaitingCommands = (type: string): WaitingCommands | undefined =>
  commands[type as WaitingType];
