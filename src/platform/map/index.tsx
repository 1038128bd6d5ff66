export { Camera } from './browser/Camera';
export { Images } from './browser/Images';
export { LocationPuck } from './browser/LocationPuck';
export { CircleLayer, FillLayer, LineLayer, SymbolLayer } from './browser/layers';
export { MapView } from './browser/MapView';
export { MarkerView } from './browser/MarkerView';
export { ShapeSource } from './browser/ShapeSource';
export type * from './types';
