import { modelTypesWithMediaCache } from '@/actions/cacheModelsMedia';
import type { Model, ModelsById } from '@/store/models/types';
import type { AppThunk } from '@/store/types';
import { CachedDataService } from './CachedDataService';

type Pick = (model: Model) => unknown[];

const pickPhoto: Pick = ({ photoUrl }) => [photoUrl];

const pictures: Record<string, Pick> = {
  campgrounds: pickPhoto,
  lists: pickPhoto,
  reviews: pickPhoto,
  badges: ({ imageUrl }) => [imageUrl],
  users: ({ coverUrl, avatarUrl, userLevelImages }) => {
    const { small, medium, large } = (userLevelImages ?? {}) as Record<string, unknown>;
    return [coverUrl, avatarUrl, small, medium, large];
  },
  userLevelInfo: ({ levels }) =>
    ((levels ?? []) as Record<string, unknown>[]).flatMap((level) => [
      level.imageUrlSmall,
      level.imageUrlMedium,
      level.imageUrlLarge,
    ]),
};

/** Keeps the pictures of fetched models on the device. */
export const downloadCachedMedia = (models: ModelsById): AppThunk<Promise<void>> => {
  const urls = modelTypesWithMediaCache.flatMap((type) =>
    Object.values(models[type] ?? {}).flatMap((model) => (model ? pictures[type](model) : [])),
  );
  return async () => {
    await Promise.all(urls.filter(Boolean).map((url) => CachedDataService.add(url)));
  };
};
