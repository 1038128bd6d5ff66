export { CampgroundShapeSource, OfflineOverlay, Route } from '../layers';
export { CenteredLoadingDots } from './CenteredLoadingDots';
export { Map, type MapProps } from './Map';
export { RecenterButton } from './RecenterButton';
export { StillMap } from './StillMap';
