import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { isPlainObject } from '@/utils/objects';
import { slicesReducer } from '../slicesReducer';
import type { RootState } from '../types';
import type { Dictionary } from './changes';
import { persistConfig, type SliceName } from './persistConfig';
import type { Transform } from './transforms';

type Saved = Partial<RootState>;

const defaults = slicesReducer(undefined, { type: '' }) as unknown as Record<SliceName, Dictionary>;

// biome-ignore lint/suspicious/noExplicitAny: each transform knows its own slice only.
const transforms: Transform<any>[] = persistConfig.transforms;

const getKind = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** What the copy of an older version lacks, or holds as another kind of value, starts from its default. */
function repairFields(slice: Dictionary, defaults: Dictionary): Dictionary {
  const repaired = { ...defaults, ...slice };
  for (const [field, value] of Object.entries(defaults)) {
    const saved = slice[field];
    if (isPlainObject(value)) repaired[field] = repairFields(isPlainObject(saved) ? saved : {}, value);
    else if (value !== null && getKind(saved) !== getKind(value)) repaired[field] = value;
    else if (Array.isArray(saved)) repaired[field] = saved.filter((member) => member !== null);
  }
  return repaired;
}

/** The slices as they are saved. */
export const toSavedSlices = (state: RootState): Dictionary =>
  Object.fromEntries(
    persistConfig.slices.map((name) => [
      name,
      transforms.reduce((slice, transform) => transform.in(slice, name), state[name]),
    ]),
  );

/** Each saved slice after its load step. One that can't be repaired is left out and starts from its defaults. */
export function loadSlices(saved: Dictionary): Saved {
  const slices: Dictionary = {};
  for (const name of persistConfig.slices)
    if (isPlainObject(saved[name])) slices[name] = repairFields(saved[name], defaults[name]);
  const loaded: Dictionary = {};
  for (const name in slices) {
    try {
      loaded[name] = transforms.reduce(
        (slice, transform) => transform.out(slice, name, slices),
        slices[name],
      );
    } catch (error) {
      AnalyticsService.exception('persist_store_restore_error', error, { slice: name });
    }
  }
  // An unchanged answer would leave the lists empty for good.
  if (!loaded.models && loaded.requests) loaded.requests = defaults.requests;
  return loaded;
}
