import type { Transform } from 'redux-persist';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { isPlainObject } from '@/utils/objects';
import { slicesReducer } from '../slicesReducer';
import type { RootState } from '../types';

type Slice = Record<string, unknown>;
type SliceName = keyof RootState;

/** What the copy of an older version lacks, or holds as another kind of value, starts from its default. */
function repairFields(slice: Slice, defaults: Slice): Slice {
  const repaired = { ...defaults, ...slice };
  for (const [field, value] of Object.entries(defaults)) {
    const saved = slice[field];
    if (isPlainObject(value)) repaired[field] = repairFields(isPlainObject(saved) ? saved : {}, value);
    else if (Array.isArray(value) && !Array.isArray(saved)) repaired[field] = value;
  }
  return repaired;
}

interface Source {
  names: SliceName[];
  // biome-ignore lint/suspicious/noExplicitAny: each transform knows its own slice only.
  transforms: Transform<any, any>[];
  read(name: SliceName): Promise<string | null>;
}

/**
 * The saved slices, each after its load step. One that is damaged, or that can't be read now, is left out and starts
 * from its defaults.
 */
export async function restoreSlices({ names, transforms, read }: Source): Promise<Partial<RootState>> {
  const defaults = slicesReducer(undefined, { type: '' }) as unknown as Record<SliceName, Slice>;
  const saved: Record<string, Slice> = {};
  const restored: Record<string, unknown> = {};

  const report = (slice: SliceName) => (error: unknown) => {
    AnalyticsService.exception('persist_store_restore_error', error, { slice });
  };
  const readSlice = async (name: SliceName) => {
    const text = await read(name);
    if (!text) return;
    const slice: unknown = JSON.parse(text);
    if (!isPlainObject(slice)) throw new TypeError('The saved slice is not an object');
    saved[name] = repairFields(slice, defaults[name]);
  };
  await Promise.all(names.map((name) => readSlice(name).catch(report(name))));

  for (const name of names) {
    if (!saved[name]) continue;
    try {
      restored[name] = transforms.reduce<unknown>(
        (slice, transform) => transform.out(slice, name, saved),
        saved[name],
      );
    } catch (error) {
      report(name)(error);
    }
  }
  // An unchanged answer would leave the lists empty for good.
  if (!restored.models && restored.requests) restored.requests = defaults.requests;
  return restored;
}

/**
 * Puts each restored slice in place as a whole. Only a network status that arrived meanwhile is newer than
 * the saved one and stays; without it a start with a connection would count as offline.
 */
export function placeRestoredSlices(
  restored: Partial<RootState>,
  _before: RootState,
  current: RootState,
): RootState {
  const next = { ...current, ...restored };
  if (restored.network && Object.keys(current.network.status).length) {
    next.network = {
      status: current.network.status,
      hasCellular: current.network.hasCellular || restored.network.hasCellular,
    };
  }
  return next;
}
