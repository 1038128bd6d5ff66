import { getFormChanges } from './publicLandWatch';

const off = { BLM: false, USFS: false };
const blm = { BLM: true, USFS: false };
const both = { BLM: true, USFS: true };

test.each([
  ['the first look changes nothing', {}, { layers: blm }, {}],
  [
    'a layer that goes on adds dispersed camping',
    {},
    { layers: blm, previous: off },
    { free_camping_locations: 'dispersed' },
  ],
  [
    'to what is chosen',
    { free_camping_locations: 'overnight_parking' },
    { layers: blm, previous: off },
    { free_camping_locations: 'overnight_parking,dispersed' },
  ],
  ['once', { free_camping_locations: 'dispersed' }, { layers: both, previous: blm }, {}],
  [
    'a layer that goes off removes nothing',
    { free_camping_locations: 'dispersed' },
    { layers: off, previous: blm },
    {},
  ],
  [
    'offline there is no drive time',
    { drive_time: '1,2,3h' },
    { layers: off, isOffline: true },
    { drive_time: 'any' },
  ],
  ['and no second write', { drive_time: 'any' }, { layers: off, isOffline: true }, {}],
])('%s', (_, values, situation, expected) => {
  expect(getFormChanges(values, { isOffline: false, ...situation })).toEqual(expected);
});
