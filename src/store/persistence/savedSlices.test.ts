import { slicesReducer } from '../slicesReducer';
import { persistConfig } from './persistConfig';
import { loadSlices } from './savedSlices';

const defaults = slicesReducer(undefined, { type: '' });
const restore = (saved: object) => loadSlices(JSON.parse(JSON.stringify({ ...defaults, ...saved })));

test.each(persistConfig.slices)(
  '%s: whichever field an older copy lacks, or holds as another kind of value, starts from its default',
  (name) => {
    const whole = restore({});
    for (const [field, value] of Object.entries(defaults[name])) {
      // What is nothing at first may later be anything.
      const otherKind = value === null ? undefined : typeof value === 'string' ? 5 : 'x';
      const damaged = Array.isArray(value) ? [...value, null] : undefined;
      for (const saved of [undefined, otherKind, damaged]) {
        const slice = { ...defaults[name], [field]: saved };
        expect(restore({ [name]: slice })).toEqual(whole);
      }
    }
  },
);
