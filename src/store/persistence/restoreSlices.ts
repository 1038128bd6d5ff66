import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { isPlainObject } from '@/utils/objects';
import { slicesReducer } from '../slicesReducer';
import type { RootState } from '../types';
import { persistConfig, type SliceName } from './persistConfig';
import type { Transform } from './transforms';

type Slice = Record<string, unknown>;
type Saved = Partial<RootState>;
export type SavedSlices = Partial<Record<SliceName, unknown>>;

const defaults = slicesReducer(undefined, { type: '' }) as unknown as Record<SliceName, Slice>;

// biome-ignore lint/suspicious/noExplicitAny: each transform knows its own slice only.
const transforms: Transform<any>[] = persistConfig.transforms;

const report = (slice: SliceName, error: unknown) =>
  AnalyticsService.exception('persist_store_restore_error', error, { slice });

const getKind = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** What the copy of an older version lacks, or holds as another kind of value, starts from its default. */
function repairFields(slice: Slice, defaults: Slice): Slice {
  const repaired = { ...defaults, ...slice };
  for (const [field, value] of Object.entries(defaults)) {
    const saved = slice[field];
    if (isPlainObject(value)) repaired[field] = repairFields(isPlainObject(saved) ? saved : {}, value);
    else if (value !== null && getKind(saved) !== getKind(value)) repaired[field] = value;
    else if (Array.isArray(saved)) repaired[field] = saved.filter((member) => member !== null);
  }
  return repaired;
}

function parseSlice(name: SliceName, text: string): Slice {
  const slice: unknown = JSON.parse(text);
  if (!isPlainObject(slice)) throw new TypeError('The saved slice is not an object');
  return repairFields(slice, defaults[name]);
}

export const toSavedSlice = (name: SliceName, slice: unknown = defaults[name]): unknown =>
  transforms.reduce((copy, transform) => transform.in(copy, name), slice);

/** Each saved slice after its load step. One that can't be repaired is left out and starts from its defaults. */
export function loadSlices(saved: SavedSlices): SavedSlices {
  const loaded: SavedSlices = {};
  for (const [name, slice] of Object.entries(saved) as [SliceName, unknown][]) {
    try {
      loaded[name] = transforms.reduce((copy, transform) => transform.out(copy, name, saved as Saved), slice);
    } catch (error) {
      report(name, error);
    }
  }
  // An unchanged answer would leave the lists empty for good.
  if (!loaded.models && loaded.requests) loaded.requests = defaults.requests;
  return loaded;
}

/** The slices that `read` finds. One that is damaged, or that can't be read now, is left out. */
export async function restoreSlices(read: (name: SliceName) => Promise<string | null>): Promise<SavedSlices> {
  const saved: SavedSlices = {};
  const readSlice = async (name: SliceName) => {
    const text = await read(name);
    if (text) saved[name] = parseSlice(name, text);
  };
  await Promise.all(
    persistConfig.slices.map((name) => readSlice(name).catch((error) => report(name, error))),
  );
  return loadSlices(saved);
}
