import { slicesReducer } from '../slicesReducer';
import { persistConfig } from './persistConfig';
import { restoreSlices } from './restoreSlices';

const defaults = slicesReducer(undefined, { type: '' });
const restore = (saved: object) =>
  restoreSlices(async (name) => JSON.stringify({ ...defaults, ...saved }[name]));

test.each(persistConfig.slices)(
  '%s: whichever field an older copy lacks, or holds as another kind of value, starts from its default',
  async (name) => {
    const whole = await restore({});
    for (const [field, value] of Object.entries(defaults[name])) {
      // What is nothing at first may later be anything.
      const otherKind = value === null ? undefined : typeof value === 'string' ? 5 : 'x';
      const damaged = Array.isArray(value) ? [...value, null] : undefined;
      for (const saved of [undefined, otherKind, damaged]) {
        const slice = { ...defaults[name], [field]: saved };
        expect(await restore({ [name]: slice })).toEqual(whole);
      }
    }
  },
);
