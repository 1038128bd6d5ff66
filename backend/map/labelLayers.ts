/*
 * Builds the MapLibre symbol layers that write names on the map, from lakes and rivers to towns
 * and states. The colours come from the caller; two local helpers supply the shared text paint and
 * the shared layout of towns. What appears when is decided by filters that compare a feature's own
 * rank, size, population or zoom with the zoom of the map, so the features must carry these
 * properties. The order of the list matters: MapLibre places the symbols of later layers first, so
 * cities win space over towns.
 */
import type { FilterSpecification, LayerSpecification } from 'maplibre-gl';
import { byZoom, type Colors, fonts, layer } from './styleParts';

export function labelLayers({ label, halo, waterLabel, parkLabel }: Colors): LayerSpecification[] {
  // The halo keeps letters readable over lines and shading. Callers pass a smaller width for finer
  // text, and 0 for the lakes of rank 0.
  const text = (color: string, width = 1.3) => ({
    'text-color': color,
    'text-halo-color': halo,
    'text-halo-width': width,
    'text-halo-blur': 0.4,
  });
  // Shared by towns and cities. MapLibre places low sort keys first, so the negated population
  // lets the larger place win where two names collide. The given layout is spread last and can
  // therefore override the shared entries.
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
  // Lets a place through once the map reaches the zoom stored on it: a town with zoom 7 is missing
  // at 6 and shown from 7 on. MapLibre evaluates the zoom in filters at whole numbers only, so
  // names come in at whole steps.
  const isDue: FilterSpecification = ['<=', ['get', 'zoom'], ['zoom']];
  // A step expression gives its first value below the first stop. Lakes of rank 1 thus start at
  // zoom 7 and those up to rank 3 at 9, while rank 0 has a layer of its own. Parks need a size of
  // 40 below zoom 7, 20 from 7, 10 from 8 and nothing from 9. Towns show an icon with the name
  // beside it up to zoom 9, cities up to 8; then the icon goes and the name moves to the centre,
  // so icon, anchor and offset must switch at the same zoom.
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
