import type { CircleLayerStyle, SymbolLayerStyle } from '@rnmapbox/maps';
import { colorParser } from '@/components/theme';

/** The lowest layer of the pins: what goes beneath them names it. */
export const PINS_LAYER = 'singleCampground';

const interactionPrimary = colorParser('$colors-interactionPrimary');

const pin: SymbolLayerStyle = {
  iconImage: ['get', 'icon'],
  symbolSortKey: ['get', 'sortKey'],
  iconSize: 1,
  iconAnchor: 'bottom',
  iconAllowOverlap: true,
  iconIgnorePlacement: true,
};

const cluster: CircleLayerStyle = {
  circleColor: interactionPrimary,
  circleStrokeColor: interactionPrimary,
  circleStrokeWidth: 0.5,
  circleOpacity: 0.8,
  circlePitchAlignment: 'map',
  circleRadius: ['step', ['get', 'point_count'], 12, 2, 14, 10, 17, 20, 20, 25, 23, 50, 24, 75, 26, 250, 30],
};

const clusterCount: SymbolLayerStyle = {
  textField: '{point_count}',
  textSize: 14,
  textFont: ['Dosis Medium', 'Open Sans SemiBold'],
  textColor: colorParser('$colors-baseWhite'),
  textPitchAlignment: 'map',
  textAllowOverlap: true,
};

export const mapStyles = { pin, cluster, clusterCount };
