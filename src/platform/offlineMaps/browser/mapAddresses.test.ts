import type { StyleSpecification } from 'maplibre-gl';
import type { PackOptions } from '../types';
import { listMapAddresses, listTiles } from './mapAddresses';

const bounds: PackOptions['bounds'] = [
  [-121.0, 44.3],
  [-121.6, 43.5],
];
const options = { name: '1', styleURL: 'https://map.test/style', minZoom: 7, maxZoom: 12, bounds };

test('tiles are those of the web maps', () => {
  expect(listTiles(bounds, 0)).toEqual([{ zoom: 0, x: 0, y: 0 }]);
  expect(
    listTiles(
      [
        [-121.3, 44.05],
        [-121.3, 44.05],
      ],
      12,
    ),
  ).toEqual([{ zoom: 12, x: 667, y: 1488 }]);
  expect(
    listTiles(
      [
        [180, 90],
        [-180, -90],
      ],
      1,
    ),
  ).toHaveLength(4);
});

test('an area needs its tiles as deep as they go, the pictures and the letters of its style', async () => {
  const style = {
    sprite: 'https://map.test/sprite?key=1',
    glyphs: 'https://map.test/{fontstack}/{range}.pbf',
    sources: {
      land: {
        type: 'vector',
        tiles: ['https://a.test/{z}/{x}/{y}', 'https://b.test/{z}/{x}/{y}'],
        maxzoom: 1,
      },
      app: { type: 'geojson' },
    },
    layers: [{ type: 'symbol', layout: { 'text-font': ['Open Sans', 'Arial'] } }, { type: 'background' }],
  } as unknown as StyleSpecification;
  expect(await listMapAddresses(style, options)).toEqual([
    'https://a.test/0/0/0',
    'https://a.test/1/0/0',
    'https://map.test/sprite.json?key=1',
    'https://map.test/sprite.png?key=1',
    'https://map.test/sprite@2x.json?key=1',
    'https://map.test/sprite@2x.png?key=1',
    'https://map.test/Open Sans,Arial/0-255.pbf',
    'https://map.test/Open Sans,Arial/256-511.pbf',
    'https://map.test/Open Sans,Arial/8192-8447.pbf',
  ]);
});
