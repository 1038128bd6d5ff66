import type {
  ExpressionSpecification,
  FilterSpecification,
  LayerSpecification,
  StyleSpecification,
} from 'maplibre-gl';
import { MAX_TILE_ZOOM } from './tileAddress';

export type StyleName = 'search' | 'satellite';

interface Colors {
  water: string;
  land: string;
  label: string;
  halo: string;
  waterLabel: string;
  border: string;
  motorway: string;
  motorwayEdge: string;
  road: string;
  roadEdge: string;
  trail: string;
  park: string;
  parkLabel: string;
}

const colors: Record<StyleName, Colors> = {
  search: {
    water: '#aed0dc',
    land: '#f2eee1',
    label: '#4b4a45',
    halo: 'rgba(255, 253, 246, 0.9)',
    waterLabel: '#5b8ba0',
    border: '#a79f92',
    motorway: '#f6cf92',
    motorwayEdge: '#d3a463',
    road: '#fffdf7',
    roadEdge: '#cfc5b2',
    trail: '#a07f5a',
    park: '#a9cf95',
    parkLabel: '#4f7a49',
  },
  satellite: {
    water: '#24465a',
    land: '#8f8460',
    label: '#ffffff',
    halo: 'rgba(20, 28, 26, 0.75)',
    waterLabel: '#b9dbe8',
    border: '#f1ead8',
    motorway: '#f3c679',
    motorwayEdge: 'rgba(30, 30, 20, 0.45)',
    road: 'rgba(255, 250, 235, 0.8)',
    roadEdge: 'rgba(30, 30, 20, 0.3)',
    trail: '#e8d9b5',
    park: '#6fae62',
    parkLabel: '#d3f0c4',
  },
};

const fonts = {
  medium: ['Montserrat Medium'],
  semiBold: ['Montserrat SemiBold'],
  italic: ['Montserrat Medium Italic'],
};

type Stops = [zoom: number, value: number][];
const byZoom = (stops: Stops): ExpressionSpecification =>
  ['interpolate', ['exponential', 1.4], ['zoom'], ...stops.flat()] as unknown as ExpressionSpecification;

/** A layer over one part of the vector tiles. */
const layer = (id: string, sourceLayer: string, rest: object): LayerSpecification =>
  ({ id, source: 'composite', 'source-layer': sourceLayer, ...rest }) as unknown as LayerSpecification;

const fill = (color: string, opacity = 1) => ({
  type: 'fill',
  paint: { 'fill-color': color, 'fill-opacity': opacity },
});

/** Switched on by the app: public land, and the areas where a phone has a signal. */
function switchedLayers(): LayerSpecification[] {
  const hidden = { layout: { visibility: 'none' } };
  const land: [string, string, string][] = [
    ['BLM', '#e8c68b', '#b98f45'],
    ['USFS', '#bea9c9', '#8d70a0'],
    ['NPS', '#6bb28d', '#3f8462'],
  ];
  const coverage: [string, string][] = [
    ['tmobile', '#e20074'],
    ['verizon', '#9b0d1a'],
    ['att', '#00a8e0'],
  ];
  return [
    ...land.flatMap(([name, color, edge]) => [
      layer(`${name}-fill`, name, { ...fill(color, 0.5), ...hidden }),
      layer(`${name}-edge`, name, {
        type: 'line',
        ...hidden,
        paint: {
          'line-color': edge,
          'line-opacity': 0.7,
          'line-width': byZoom([
            [4, 0.3],
            [10, 1.2],
          ]),
        },
      }),
    ]),
    ...coverage.map(([name, color]) => layer(`${name}-fill`, name, { ...fill(color, 0.2), ...hidden })),
  ];
}

const kindIs = (...kinds: string[]): FilterSpecification => ['in', ['get', 'kind'], ['literal', kinds]];

function roadLayers({ motorway, motorwayEdge, road, roadEdge, trail }: Colors): LayerSpecification[] {
  const line = (id: string, kind: string | undefined, minzoom: number, color: string, width: Stops) =>
    layer(id, kind ? 'roads' : 'streets', {
      type: 'line',
      minzoom,
      ...(kind && { filter: kindIs(kind) }),
      layout: { 'line-cap': 'round', 'line-join': 'round' },
      paint: { 'line-color': color, 'line-width': byZoom(width) },
    });
  return [
    layer('trails', 'trails', {
      type: 'line',
      minzoom: 10.5,
      layout: { 'line-join': 'round' },
      paint: {
        'line-color': trail,
        'line-width': byZoom([
          [10.5, 0.6],
          [14, 1.8],
        ]),
        'line-dasharray': [3, 2],
        'line-opacity': 0.75,
      },
    }),
    line('street-edges', undefined, 13, roadEdge, [
      [13, 1.6],
      [14, 3.8],
      [18, 16],
    ]),
    line('streets', undefined, 12, road, [
      [12, 0.8],
      [14, 2.8],
      [18, 14],
    ]),
    line('road-minor-edge', 'minor', 10, roadEdge, [
      [10, 0.6],
      [14, 5],
      [18, 16],
    ]),
    line('road-secondary-edge', 'secondary', 8, roadEdge, [
      [8, 0.7],
      [14, 7],
      [18, 20],
    ]),
    line('road-primary-edge', 'primary', 6, roadEdge, [
      [6, 0.7],
      [10, 3],
      [14, 9],
      [18, 26],
    ]),
    line('road-minor', 'minor', 11.5, road, [
      [11.5, 0.6],
      [14, 3.6],
      [18, 14],
    ]),
    line('road-secondary', 'secondary', 9, road, [
      [9, 0.8],
      [14, 5.2],
      [18, 17],
    ]),
    line('road-primary', 'primary', 7.5, road, [
      [7.5, 0.7],
      [10, 2],
      [14, 7],
      [18, 23],
    ]),
    line('road-motorway-edge', 'motorway', 4, motorwayEdge, [
      [4, 0.6],
      [7, 2.2],
      [10, 4.4],
      [14, 12],
      [18, 34],
    ]),
    line('road-motorway', 'motorway', 5.5, motorway, [
      [5.5, 0.5],
      [7, 1.3],
      [10, 3],
      [14, 9],
      [18, 29],
    ]),
  ];
}

const shields = (): LayerSpecification =>
  layer('road-shields-black', 'roads', {
    type: 'symbol',
    minzoom: 6,
    filter: ['step', ['zoom'], kindIs('motorway'), 9, kindIs('motorway', 'primary'), 11, ['has', 'ref']],
    layout: {
      'symbol-placement': 'line',
      'symbol-spacing': 320,
      'icon-image': ['case', ['==', ['get', 'kind'], 'motorway'], 'shield-interstate', 'shield-road'],
      'icon-rotation-alignment': 'viewport',
      'text-rotation-alignment': 'viewport',
      'text-field': ['get', 'ref'],
      'text-font': fonts.semiBold,
      'text-size': 9,
      'text-offset': [0, 0.08],
    },
    paint: { 'text-color': ['case', ['==', ['get', 'kind'], 'motorway'], '#ffffff', '#4b4a45'] },
  });

function borderLayers({ border }: Colors): LayerSpecification[] {
  const line = (kind: string, minzoom: number, opacity: number, width: Stops, dash?: number[]) =>
    layer(`border-${kind}`, 'borders', {
      type: 'line',
      minzoom,
      filter: kindIs(kind),
      layout: { 'line-join': 'round' },
      paint: {
        'line-color': border,
        'line-opacity': opacity,
        'line-width': byZoom(width),
        ...(dash && { 'line-dasharray': dash }),
      },
    });
  return [
    line(
      'county',
      8,
      0.35,
      [
        [8, 0.4],
        [12, 1],
      ],
      [4, 3],
    ),
    line(
      'state',
      2,
      0.75,
      [
        [2, 0.5],
        [6, 1],
        [12, 2],
      ],
      [5, 2],
    ),
    line('country', 0, 0.9, [
      [2, 0.8],
      [6, 1.6],
      [12, 2.6],
    ]),
  ];
}

function labelLayers({ label, halo, waterLabel, parkLabel }: Colors): LayerSpecification[] {
  const text = (color: string, width = 1.3) => ({
    'text-color': color,
    'text-halo-color': halo,
    'text-halo-width': width,
    'text-halo-blur': 0.4,
  });
  const townLabel = (id: string, filter: FilterSpecification, layout: object) =>
    layer(id, 'towns', {
      type: 'symbol',
      filter,
      layout: {
        'text-field': ['get', 'name'],
        'text-max-width': 7,
        'symbol-sort-key': ['-', ['get', 'population']],
        ...layout,
      },
      paint: text(label),
    });
  const isDue: FilterSpecification = ['<=', ['get', 'zoom'], ['zoom']];
  return [
    layer('lake-label', 'water_labels', {
      type: 'symbol',
      filter: ['all', ['>', ['get', 'rank'], 0], ['<=', ['get', 'rank'], ['step', ['zoom'], 0, 7, 1, 9, 3]]],
      layout: {
        'text-field': ['get', 'name'],
        'text-font': fonts.italic,
        'text-size': 11,
        'text-max-width': 6,
      },
      paint: text(waterLabel, 1),
    }),
    layer('great-lake-label', 'water_labels', {
      type: 'symbol',
      filter: ['==', ['get', 'rank'], 0],
      minzoom: 4,
      maxzoom: 9,
      layout: {
        'text-field': ['get', 'name'],
        'text-font': fonts.italic,
        'text-size': byZoom([
          [4, 10],
          [7, 16],
        ]),
        'text-max-width': 5,
      },
      paint: text(waterLabel, 0),
    }),
    layer('river-label', 'rivers', {
      type: 'symbol',
      minzoom: 8,
      layout: {
        'text-field': ['get', 'name'],
        'text-font': fonts.italic,
        'text-size': 11,
        'symbol-placement': 'line',
        'symbol-spacing': 420,
        'text-max-angle': 40,
      },
      paint: text(waterLabel, 1),
    }),
    layer('peak-label', 'peaks', {
      type: 'symbol',
      minzoom: 7,
      layout: {
        'icon-image': 'peak',
        'text-field': [
          'step',
          ['zoom'],
          ['get', 'name'],
          9,
          ['concat', ['get', 'name'], '\n', ['get', 'feet']],
        ],
        'text-font': fonts.medium,
        'text-size': 10,
        'text-anchor': 'top',
        'text-offset': [0, 0.55],
        'text-optional': true,
        'symbol-sort-key': ['-', ['get', 'height']],
      },
      paint: text(label, 1.1),
    }),
    layer('park-label', 'park_labels', {
      type: 'symbol',
      minzoom: 6,
      filter: ['>=', ['get', 'size'], ['step', ['zoom'], 40, 7, 20, 8, 10, 9, 0]],
      layout: {
        'icon-image': 'park',
        'text-field': ['get', 'name'],
        'text-font': fonts.semiBold,
        'text-size': 11,
        'text-max-width': 7,
        'text-anchor': 'top',
        'text-offset': [0, 0.75],
        'symbol-sort-key': ['-', ['get', 'size']],
      },
      paint: text(parkLabel),
    }),
    townLabel('town-label', ['all', isDue, ['<', ['get', 'population'], 180_000]], {
      'text-font': fonts.medium,
      'text-size': byZoom([
        [6, 10.5],
        [12, 14],
      ]),
      'icon-image': ['step', ['zoom'], 'town', 9, ''],
      'text-anchor': ['step', ['zoom'], 'left', 9, 'center'],
      'text-offset': ['step', ['zoom'], ['literal', [0.5, 0]], 9, ['literal', [0, 0]]],
    }),
    townLabel('city-label', ['all', isDue, ['>=', ['get', 'population'], 180_000]], {
      'text-font': fonts.semiBold,
      'text-size': byZoom([
        [4, 11],
        [8, 15],
        [12, 19],
      ]),
      'icon-image': ['step', ['zoom'], 'town', 8, ''],
      'text-anchor': ['step', ['zoom'], 'left', 8, 'center'],
      'text-offset': ['step', ['zoom'], ['literal', [0.5, 0]], 8, ['literal', [0, 0]]],
    }),
    layer('state-label', 'states', {
      type: 'symbol',
      minzoom: 3.2,
      maxzoom: 7,
      filter: ['>=', ['get', 'size'], ['step', ['zoom'], 12, 4, 6, 5, 0.5]],
      layout: {
        'text-field': ['get', 'name'],
        'text-font': fonts.semiBold,
        'text-transform': 'uppercase',
        'text-letter-spacing': 0.14,
        'text-size': byZoom([
          [3, 8.5],
          [6, 14],
        ]),
        'text-max-width': 7,
      },
      paint: { ...text(label), 'text-opacity': 0.55 },
    }),
  ];
}

/** The map's looks, with all that the app expects of a style. `origin` is the address the caller used. */
export function buildStyle(name: StyleName, origin: string): StyleSpecification {
  const look = colors[name];
  const isAbroad: FilterSpecification = ['has', 'abroad'];
  return {
    version: 8,
    name: `The Quarvel, ${name}`,
    sprite: `${origin}/map/sprite`,
    sources: {
      composite: {
        type: 'vector',
        tiles: [`${origin}/map/tiles/{z}/{x}/{y}.pbf`],
        maxzoom: MAX_TILE_ZOOM,
        attribution:
          'Borders: U.S. Census Bureau, Natural Earth. Towns: GeoNames. All else on this development map is made up.',
      },
      terrain: {
        type: 'raster',
        tiles: [`${origin}/map/${name === 'search' ? 'relief' : 'imagery'}/{z}/{x}/{y}.png`],
        tileSize: 256,
        maxzoom: MAX_TILE_ZOOM,
      },
    },
    layers: [
      { id: 'sea', type: 'background', paint: { 'background-color': look.water } },
      layer('land-abroad', 'land', { ...fill(look.land), filter: isAbroad }),
      layer('great-lakes', 'great_lakes', fill(look.water)),
      layer('land', 'land', { ...fill(look.land), filter: ['!', isAbroad] }),
      { id: 'terrain', type: 'raster', source: 'terrain', paint: { 'raster-fade-duration': 150 } },
      layer('parks', 'parks', {
        type: 'fill',
        paint: {
          'fill-color': look.park,
          'fill-opacity': ['interpolate', ['linear'], ['zoom'], 7, name === 'search' ? 0.4 : 0.18, 12, 0.12],
        },
      }),
      layer('park-edges', 'parks', {
        type: 'line',
        minzoom: 6,
        paint: {
          'line-color': look.parkLabel,
          'line-opacity': 0.35,
          'line-width': byZoom([
            [6, 0.5],
            [12, 1.6],
          ]),
        },
      }),
      ...switchedLayers(),
      layer('rivers', 'rivers', {
        type: 'line',
        filter: ['<=', ['get', 'rank'], ['step', ['zoom'], 1, 6, 2]],
        layout: { 'line-join': 'round', 'line-cap': 'round' },
        paint: {
          'line-color': look.water,
          'line-width': byZoom([
            [4, 0.7],
            [8, 1.8],
            [12, 6],
            [16, 22],
          ]),
        },
      }),
      layer('water', 'water', {
        ...fill(look.water),
        filter: ['<=', ['get', 'rank'], ['step', ['zoom'], 1, 6, 2, 8, 3]],
      }),
      ...borderLayers(look),
      ...roadLayers(look),
      shields(),
      ...labelLayers(look),
    ],
  };
}
