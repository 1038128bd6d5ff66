/*
 * Builds the line layers for trails, streets and roads, and the common form of the road number
 * shields. The array's order is the drawing order: a wide edge line goes down first and a narrower
 * coloured line covers its middle. The edges of minor, secondary and primary roads come before the
 * fills of all three, so that no edge cuts across a road at a junction. Interstates follow with
 * their own edge and fill, above the rest.
 */
import type { LayerSpecification } from 'maplibre-gl';
import { byZoom, type Colors, fonts, kindIs, layer, type Stops } from './styleParts';

export function roadLayers({ motorway, motorwayEdge, road, roadEdge, trail }: Colors): LayerSpecification[] {
  const line = (id: string, from: string, minzoom: number, color: string, width: Stops) => {
    // 'roads/primary' reads the part `roads` and keeps the kind `primary`. 'interstates' has no
    // slash, so `kind` is undefined and no filter is added.
    const [sourceLayer, kind] = from.split('/') as [string, string?];
    return layer(id, sourceLayer, {
      type: 'line',
      minzoom,
      ...(kind && { filter: kindIs(kind) }),
      layout: { 'line-cap': 'round', 'line-join': 'round' },
      paint: { 'line-color': color, 'line-width': byZoom(width) },
    });
  };
  // An edge shows by half the difference in width: at zoom 14 a primary road is 7 wide on an edge
  // of 9, which leaves 1 on each side. Where an edge has the lower minzoom, as with minor roads
  // (10 against 11.5), it stands alone as a thin line until the fill joins it.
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
    line('street-edges', 'streets', 13, roadEdge, [
      [13, 1.6],
      [14, 3.8],
      [18, 16],
    ]),
    line('streets', 'streets', 12, road, [
      [12, 0.8],
      [14, 2.8],
      [18, 14],
    ]),
    line('road-minor-edge', 'minor_roads', 10, roadEdge, [
      [10, 0.6],
      [14, 5],
      [18, 16],
    ]),
    line('road-secondary-edge', 'roads/secondary', 8, roadEdge, [
      [8, 0.7],
      [14, 7],
      [18, 20],
    ]),
    line('road-primary-edge', 'roads/primary', 6, roadEdge, [
      [6, 0.7],
      [10, 3],
      [14, 9],
      [18, 26],
    ]),
    line('road-minor', 'minor_roads', 11.5, road, [
      [11.5, 0.6],
      [14, 3.6],
      [18, 14],
    ]),
    line('road-secondary', 'roads/secondary', 9, road, [
      [9, 0.8],
      [14, 5.2],
      [18, 17],
    ]),
    line('road-primary', 'roads/primary', 7.5, road, [
      [7.5, 0.7],
      [10, 2],
      [14, 7],
      [18, 23],
    ]),
    line('road-motorway-edge', 'interstates', 4, motorwayEdge, [
      [4, 0.6],
      [7, 2.2],
      [10, 4.4],
      [14, 12],
      [18, 34],
    ]),
    line('road-motorway', 'interstates', 5.5, motorway, [
      [5.5, 0.5],
      [7, 1.3],
      [10, 3],
      [14, 9],
      [18, 29],
    ]),
  ];
}

/** Road numbers, along the road and upright. */
export const shields = (id: string, sourceLayer: string, icon: string, color: string, rest: object) =>
  layer(id, sourceLayer, {
    type: 'symbol',
    ...rest,
    layout: {
      'symbol-placement': 'line',
      'symbol-spacing': 320,
      'icon-image': icon,
      'icon-rotation-alignment': 'viewport',
      'text-rotation-alignment': 'viewport',
      'text-field': ['get', 'ref'],
      'text-font': fonts.semiBold,
      'text-size': 9,
      'text-offset': [0, 0.08],
    },
    paint: { 'text-color': color },
  });
