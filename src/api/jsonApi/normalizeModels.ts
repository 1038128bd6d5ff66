import type { Model, ModelMap, ModelsById } from '@/store/models/types';
import type { JsonApiResource, ResourceMap } from './normalizeDocument';

export type ModelsAnswer = { models: ModelsById; meta?: Record<string, unknown> };

type ResourcesById = Record<string, JsonApiResource>;

const ID_NAME = /^id$|.Id$/;

function toModel({ id, type, attributes }: JsonApiResource, lastFetchedAt: number): Model {
  const model: Model = { id: String(id), type, lastFetchedAt, ...attributes };
  for (const name in attributes) {
    const value = attributes[name];
    if (value && typeof value !== 'string' && ID_NAME.test(name)) model[name] = String(value);
  }
  return model;
}

function toMediaItems(resources: ResourcesById = {}, urlName: string): ResourcesById {
  return Object.fromEntries(
    Object.entries(resources).map(([id, { attributes, ...resource }]) => {
      const mediaUrl = attributes?.mediaUrl || attributes?.[urlName];
      return [id, { ...resource, type: 'mediaItems', attributes: { ...attributes, mediaUrl } }];
    }),
  );
}

/** Photos and videos are stored as one type, so that lists and reviews can mix them. */
function foldMedia({ photos, videos, ...rest }: ResourceMap): ResourceMap {
  if (!photos && !videos) return rest;
  const mediaItems = {
    ...rest.mediaItems,
    ...toMediaItems(photos, 'photoUrl'),
    ...toMediaItems(videos, 'videoUrl'),
  };
  return { ...rest, mediaItems };
}

/** Flattens the resources of a normalised document into models; anything else passes unchanged. */
export function normalizeModels(document: unknown): unknown {
  const { data, meta } = (document ?? {}) as { data?: ResourceMap; meta?: Record<string, unknown> };
  if (!data) return document;
  const lastFetchedAt = Date.now();
  const models: ModelsById = {};
  for (const [type, resources] of Object.entries(foldMedia(data))) {
    const byId: ModelMap = {};
    for (const id in resources) byId[id] = toModel(resources[id], lastFetchedAt);
    models[type] = byId;
  }
  return { models, meta } satisfies ModelsAnswer;
}
