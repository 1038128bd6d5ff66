import { offlineManager } from '@rnmapbox/maps';
import type { OfflineMaps, PackListener } from './types';

type SdkPack = NonNullable<Awaited<ReturnType<typeof offlineManager.getPack>>>;
type Listeners = Required<Parameters<typeof offlineManager.subscribe>>;

const describe = ({ name, bounds }: SdkPack) => ({ name, bounds });

const toSdkListeners = ({ onProgress, onError }: PackListener): [Listeners[1], Listeners[2]] => [
  // Nothing is counted yet at the beginning, and the SDK divides by it.
  (pack, { percentage, ...status }) => onProgress(describe(pack), { ...status, percentage: percentage || 0 }),
  (pack, error) => onError(describe(pack), error),
];

export const offlineMaps: OfflineMaps = {
  setTileCountLimit: (limit) => offlineManager.setTileCountLimit(limit),
  createPack: (options, listener) => offlineManager.createPack(options, ...toSdkListeners(listener)),
  async getPack(name) {
    const pack = await offlineManager.getPack(name);
    return pack && { ...describe(pack), pause: () => pack.pause(), resume: () => pack.resume() };
  },
  deletePack: (name) => offlineManager.deletePack(name),
  subscribe: (name, listener) => offlineManager.subscribe(name, ...toSdkListeners(listener)),
  unsubscribe: (name) => offlineManager.unsubscribe(name),
};

export type * from './types';
