import { offlineMaps } from '@/platform/offlineMaps';
import { RemoteConfigService } from '@/services/remoteConfig';

const DEFAULT_LIMIT = 10_000;

export function readTileLimit(value: unknown): number {
  const limit = typeof value === 'string' ? Number.parseInt(value, 10) : value;
  return (typeof limit === 'number' && limit) || DEFAULT_LIMIT;
}

export const setTileLimit = () =>
  offlineMaps.setTileCountLimit(
    readTileLimit(RemoteConfigService.getRemoteValue('appDefaults')?.mapboxTileCountLimit),
  );
