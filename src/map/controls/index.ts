export { MapLayerButton } from './MapLayerButton';
export { SearchAreaButton } from './SearchAreaButton';
export { useMapLayer } from './useMapLayer';
