/*
 * Holds what the style's layers have in common: the colours of both looks, the fonts, and small
 * builders for layers, filters and zoom-dependent values. The builders return plain objects, which
 * callers spread and extend.
 */
import type { ExpressionSpecification, FilterSpecification, LayerSpecification } from 'maplibre-gl';

export type StyleName = 'search' | 'satellite';

/**
 * A colour added here must be given for both looks, or `colors` no longer compiles.
 */
export interface Colors {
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

export const colors: Record<StyleName, Colors> = {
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

export const fonts = {
  medium: ['Montserrat Medium'],
  semiBold: ['Montserrat SemiBold'],
  italic: ['Montserrat Medium Italic'],
};

export type Stops = [zoom: number, value: number][];
/**
 * Stops must be in ascending order of zoom. The base 1.4 makes growth slow at first: between [12,
 * 0.8] and [14, 2.8], zoom 13 gives about 1.63 and not 1.8. Outside the stops the nearest value
 * holds.
 */
export const byZoom = (stops: Stops): ExpressionSpecification =>
  ['interpolate', ['exponential', 1.4], ['zoom'], ...stops.flat()] as unknown as ExpressionSpecification;

/** A layer over one part of the vector tiles. */
export const layer = (id: string, sourceLayer: string, rest: object): LayerSpecification =>
  ({ id, source: 'composite', 'source-layer': sourceLayer, ...rest }) as unknown as LayerSpecification;

export const fill = (color: string, opacity = 1) => ({
  type: 'fill',
  paint: { 'fill-color': color, 'fill-opacity': opacity },
});

/**
 * Without `literal`, the array of kinds would itself be read as an expression.
 */
export const kindIs = (...kinds: string[]): FilterSpecification => [
  'in',
  ['get', 'kind'],
  ['literal', kinds],
];
