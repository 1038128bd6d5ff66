import * as Mapbox from '@rnmapbox/maps';
import type { MapKit } from './types';

const kit = Mapbox as unknown as MapKit;

export const {
  MapView,
  Camera,
  ShapeSource,
  SymbolLayer,
  CircleLayer,
  FillLayer,
  LineLayer,
  Images,
  MarkerView,
  LocationPuck,
} = kit;

export type * from './types';
