/*
 * Puts together the whole MapLibre style for one of the two looks. Both share one list of layers
 * and one vector source; they differ in their colours, the opacity of parks and the raster source,
 * which is relief for `search` and imagery for `satellite`. The list is the drawing order, from
 * the ground up to the labels, so moving an entry changes what covers what. The helpers return
 * their layers in that same order, to be spread into place.
 */
import type { FilterSpecification, LayerSpecification, StyleSpecification } from 'maplibre-gl';
import { labelLayers } from './labelLayers';
import { roadLayers, shields } from './roadLayers';
import { byZoom, type Colors, colors, fill, kindIs, layer, type Stops, type StyleName } from './styleParts';
import { MAX_TILE_ZOOM } from './tileAddress';

/** Switched on by the app: public land, and the areas where a phone has a signal. */
function switchedLayers(): LayerSpecification[] {
  // Spreading replaces `layout` as a whole and does not merge it. A layer here that needs other
  // layout settings must repeat the visibility, or it would show from the start.
  const hidden = { layout: { visibility: 'none' } };
  // Name of the tile part, fill colour, edge colour.
  const land: [string, string, string][] = [
    ['BLM', '#e8c68b', '#b98f45'],
    ['USFS', '#bea9c9', '#8d70a0'],
    ['NPS', '#6bb28d', '#3f8462'],
  ];
  // Coverage gets no edge and a faint fill of 0.2, so that overlapping areas show through each
  // other.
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

function borderLayers({ border }: Colors): LayerSpecification[] {
  // The kind serves as filter and as part of the id. Without `dash` nothing is spread in and the
  // line is solid.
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
  // Stronger borders come later, so that a state line covers a county line on the same course. The
  // country's stops begin at zoom 2; below that its width stays at 0.8.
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

/** The map's looks, with all that the app expects of a style. `origin` is the address the caller used. */
export function buildStyle(name: StyleName, origin: string): StyleSpecification {
  const look = colors[name];
  // This splits `land` into two layers with the great lakes between them: the lakes cover foreign
  // land, and domestic land then covers the lakes. `has` asks only whether the property exists,
  // not what its value is.
  const isAbroad: FilterSpecification = ['has', 'abroad'];
  // The terrain pictures are clear over water, so the sea and lakes beneath them stay visible.
  // Rivers and lakes thin out by rank: below zoom 6 only rank 1 is drawn, from 6 also rank 2, and
  // for lakes from 8 also rank 3. Park fills fade as one zooms in: for `search`, from 0.4 at zoom
  // 7 through 0.26 at 9.5 to 0.12 at 12. Road shields start at zoom 9 with primary roads, and from
  // 11 any road with a `ref` has one.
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
      // Where tiles are still on their way there is land: most people look at a place to camp, not at the sea.
      { id: 'ground', type: 'background', paint: { 'background-color': look.land } },
      layer('sea', 'sea', fill(look.water)),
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
      shields('road-shields-black', 'roads', 'shield-road', '#4b4a45', {
        minzoom: 9,
        filter: ['step', ['zoom'], kindIs('primary'), 11, ['has', 'ref']],
      }),
      shields('interstate-shields', 'interstates', 'shield-interstate', '#ffffff', { minzoom: 6 }),
      ...labelLayers(look),
    ],
  };
}
