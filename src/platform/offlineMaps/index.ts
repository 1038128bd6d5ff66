import type { OfflineMaps, PackListener } from './types';

const listeners = new Map<string, PackListener>();
let tileCountLimit = Number.POSITIVE_INFINITY;

// The downloader is only there for those who keep maps.
const load = async () => (await import('./browser/packs')).packs;

const getListener = (name: string) => listeners.get(name);

/** The browser's half: it fetches an area's style and tiles itself and keeps them in its cache storage. */
export const offlineMaps: OfflineMaps = {
  setTileCountLimit(limit) {
    tileCountLimit = limit;
  },
  async createPack(options, listener) {
    listeners.set(options.name, listener);
    await (await load()).create(options, { getListener, tileCountLimit });
  },
  async getPack(name) {
    return (await load()).get(name, { getListener, tileCountLimit });
  },
  deletePack: async (name) => (await load()).remove(name),
  async subscribe(name, listener) {
    listeners.set(name, listener);
  },
  unsubscribe(name) {
    listeners.delete(name);
  },
};

export type * from './types';
