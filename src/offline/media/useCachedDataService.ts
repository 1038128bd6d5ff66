/*
 * Finds the local path of a picture and tells which items can show theirs on the device. An
 * upload's own address serves as its path; others are looked up in CachedDataService, and an empty
 * result becomes undefined.
 */
import { isUpload } from '../isUpload';
import { CachedDataService } from './CachedDataService';

type Url = string | null | undefined;

const getLocalPath = (url: Url) =>
  (url && isUpload(url) ? url : CachedDataService.getLocalPath(url)) || undefined;
const isAvailable = (url: Url) => Boolean(getLocalPath(url));

/**
 * One object for every render, so it can stand in a dependency list without making effects run
 * again.
 */
const service = {
  add: (url: unknown) => CachedDataService.add(url),
  clearMedia: () => CachedDataService.clearMedia(),
  /** Bytes. */
  totalMediaSize: () => CachedDataService.getTotalSize(),
  getLocalPath,
  isAvailable,
  isUpload,
  filterToAvailable: <Item extends { mediaUrl?: string | null }>(items: Item[]): Item[] =>
    items.filter(({ mediaUrl }) => isAvailable(mediaUrl)),
};

/** The pictures kept on the device, for screens. */
export const useCachedDataService = () => service;
