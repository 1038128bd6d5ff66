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
import { deleteClientModel } from '@/actions/writeQueue/deleteClientModel';
import type { WriteCommand } from '@/actions/writeQueue/writeCommand';
import { pathSegment } from '@/api/paths';
import type { WaitingType } from '@/store/models/modelTypes';
import type { Model } from '@/store/models/types';
import type { AppThunk } from '@/store/types';
import {
  patchCampground,
  patchDumpStation,
  patchWaterStation,
  postCampground,
  postDumpStation,
  postWaterStation,
} from './campgrounds';
import { deleteListItem, patchListItems, postListItem } from './listItems';
import { deleteList, patchList, postList } from './lists';
import { deleteMediaItem, patchMediaItem, postWaitingMediaItem } from './mediaItems';
import { deleteReview, patchReview, postReview } from './reviews';

/** The app deletes no places but those that were discarded while their creation had got no answer. */
const deletePlace = (type: string) => (id: string) => deleteClientModel({ type, id });

interface WaitingCommands {
  post(model: AnyDraft): WriteCommand<unknown>;
  patch(changeset: AnyDraft): WriteCommand<unknown>;
  delete(id: string): WriteCommand<unknown>;
  /** Gets the server's copy. */
  fetch(model: Model): AppThunk<Promise<void>>;
}

const commands: Record<WaitingType, WaitingCommands> = {
  campgrounds: {
    post: postCampground,
    patch: patchCampground,
    delete: deletePlace('campgrounds'),
    fetch: ({ id }) => getCampground(id),
  },
  waterStations: {
    post: postWaterStation,
    patch: patchWaterStation,
    delete: deletePlace('waterStations'),
    fetch: ({ id }) => getWaterStation(id),
  },
  dumpStations: {
    post: postDumpStation,
    patch: patchDumpStation,
    delete: deletePlace('dumpStations'),
    fetch: ({ id }) => getDumpStation(id),
  },
  mediaItems: {
    post: postWaitingMediaItem,
    patch: patchMediaItem,
    delete: deleteMediaItem,
    fetch: ({ id }) => getModels({ path: `media-items/${pathSegment(id)}`, modelTypeOverride: 'mediaItems' }),
  },
  reviews: { post: postReview, patch: patchReview, delete: deleteReview, fetch: ({ id }) => getReview(id) },
  lists: { post: postList, patch: patchList, delete: deleteList, fetch: ({ id }) => getList(id) },
  listItems: {
    post: postListItem,
    patch: patchListItems,
    delete: deleteListItem,
    fetch: ({ listId }) => getListItemsForList(String(listId)),
  },
};

/** What sends and fetches the models of a type that may wait. */
export const getWaitingCommands = (type: string): WaitingCommands | undefined =>
  commands[type as WaitingType];
