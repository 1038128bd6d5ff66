import { stackLayers } from './stackLayers';

const style = ['land', 'roads', 'road-shields-black', 'towns'];
const pins = [{ id: 'pins' }, { id: 'clusters' }];
const mask = [
  { id: 'worldFill', below: 'pins' },
  { id: 'outline', below: 'pins' },
];

test.each([
  ['the app above the style', pins, [...style, 'pins', 'clusters']],
  [
    'a route below the shields, its outline below the route',
    [
      { id: 'route', below: 'road-shields-black' },
      { id: 'outline', below: 'route' },
    ],
    ['land', 'roads', 'outline', 'route', 'road-shields-black', 'towns'],
  ],
  [
    'the mask right below pins that came later',
    [...mask, ...pins],
    [...style, 'worldFill', 'outline', 'pins', 'clusters'],
  ],
  [
    'the mask above the style and below the rest while there are no pins',
    [{ id: 'stops' }, ...mask],
    [...style, 'worldFill', 'outline', 'stops'],
  ],
])('%s', (_, layers, expected) => {
  expect(stackLayers(style, layers)).toEqual(expected);
});
