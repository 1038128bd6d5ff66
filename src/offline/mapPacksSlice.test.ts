import {
  createMapPack,
  type MapPack,
  type MapPackUpdate,
  mapPacksReducer,
  selectMapPacks,
  selectMapPacksTotalSize,
  updateMapPack,
} from './mapPacksSlice';

const pack: MapPack = {
  id: '1',
  name: 'Oregon',
  bounds: [
    [-121, 44],
    [-122, 43],
  ],
  status: 'inProgress',
  createdAt: new Date(0),
};

const report = (percentage: number, completedResourceSize = 0) => ({
  offlineProgressStatus: { name: '1', percentage, completedResourceSize },
});

const apply = (...updates: Omit<MapPackUpdate, 'id'>[]) => {
  const actions = [createMapPack(pack), ...updates.map((update) => updateMapPack({ id: '1', ...update }))];
  return { mapPacks: actions.reduce(mapPacksReducer, { mapPacks: [], geoJson: [] }) };
};

test.each([
  ['the first report', [12.4], 12],
  ['almost done', [99.5], 100],
  ['a resumed download that begins to count anew', [40, 0], 40],
  ['a small share after a larger one', [40, 0.4], 0],
  ['nothing yet', [0], 0],
  ['nothing countable yet', [Number.NaN], 0],
])('percentage: %s', (_, percentages, stored) => {
  const [{ offlineProgressStatus }] = selectMapPacks(apply(...percentages.map((share) => report(share))));
  expect(offlineProgressStatus?.percentage).toBe(stored);
});

test('sizes are kept in bytes and in whole megabytes', () => {
  expect(selectMapPacks(apply(report(1, 524_288)))[0].totalSize).toBe(1);
  expect(selectMapPacks(apply(report(1, 524_287)))[0].totalSize).toBe(0);
  expect(selectMapPacksTotalSize(apply(report(1, 524_287)))).toBe(524_287);
  expect(selectMapPacksTotalSize(apply())).toBe(0);
});

test('an update changes what it names, and never what identifies the area', () => {
  const error = { message: 'Mapbox tile limit exceeded' };
  const state = apply(
    { status: 'error', error, tooLarge: true },
    {
      name: '',
      createdAt: new Date(5),
      bounds: [
        [1, 1],
        [0, 0],
      ],
    },
    { status: 'complete', tooLarge: false },
  );
  expect(selectMapPacks(state)).toEqual([{ ...pack, name: '', status: 'complete', error, tooLarge: true }]);
});
