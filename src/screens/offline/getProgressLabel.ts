import type { MapPack } from '@/offline/mapPacksSlice';

export const getProgressLabel = ({ offlineProgressStatus }: Partial<MapPack>) =>
  `Download is ${offlineProgressStatus?.percentage ?? 0}% done`;
