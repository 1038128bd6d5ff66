import { slicesReducer } from '../slicesReducer';
import { persistConfig } from './persistConfig';
import { restoreSlices } from './restoreSlices';

const defaults = slicesReducer(undefined, { type: '' });
const restore = (saved: object) =>
  restoreSlices(async (name) => JSON.stringify({ ...defaults, ...saved }[name]));

test.each(persistConfig.slices)(
  '%s: whichever field an older copy lacks starts from its default',
  async (name) => {
    const whole = await restore({});
    for (const field of Object.keys(defaults[name])) {
      const slice = { ...defaults[name], [field]: undefined };
      expect(await restore({ [name]: slice })).toEqual(whole);
    }
  },
);
