import type { FeatureCollection, Point } from 'geojson';
import { memo, useMemo } from 'react';
import {
  CircleLayer,
  type LayerFilter,
  ShapeSource,
  type ShapeSourceProps,
  SymbolLayer,
} from '@/platform/map';
import { isAndroid } from '@/utils/platform';
import { CLUSTER_MAX_ZOOM_LEVEL } from '../search/constants';
import type { ListedPlace } from '../search/listedPlace';
import type { SelectedResult } from '../search/types';
import { mapStyles, PINS_LAYER } from './mapStyles';
import { pinsOfGeoJson, pinsOfPlaces } from './pinFeatures';

const FIRST_PIN_ZOOM = CLUSTER_MAX_ZOOM_LEVEL + 1;
const hitboxSize = isAndroid ? 40 : 20;
const hitbox = { width: hitboxSize, height: hitboxSize };
const isCluster: LayerFilter = ['has', 'point_count'];
const isSingle: LayerFilter = ['!', isCluster];

export interface CampgroundShapeSourceProps extends Omit<Partial<ShapeSourceProps>, 'shape' | 'children'> {
  geoJson?: FeatureCollection<Point>;
  /** Used when there is no `geoJson`. */
  campgrounds?: ListedPlace | ListedPlace[];
  minZoomLevel?: number;
  showCampgroundIcons?: boolean;
  selectedResult?: Pick<SelectedResult, 'id'> | null;
  /** Draws every pin as a searched point. */
  isSearch?: boolean;
  /** The pins go right below this layer. */
  belowLayerID?: string;
}

/** The pins of places, joined in clusters on demand. Each drawing writes out all of them for the native map. */
export const CampgroundShapeSource = memo(function CampgroundShapeSource({
  geoJson,
  campgrounds,
  cluster = false,
  clusterRadius = 30,
  minZoomLevel = 0,
  showCampgroundIcons = true,
  selectedResult,
  isSearch = false,
  belowLayerID,
  ...sourceProps
}: CampgroundShapeSourceProps) {
  const selectedId = selectedResult?.id;
  const pins = useMemo(() => {
    const options = { isSearch, selectedResult: selectedId === undefined ? undefined : { id: selectedId } };
    if (geoJson) return pinsOfGeoJson(geoJson, options);
    return campgrounds && pinsOfPlaces([campgrounds].flat(), options);
  }, [geoJson, campgrounds, selectedId, isSearch]);
  if (!pins) return null;

  const isClustering = cluster && pins.features.length > 1;
  const layers = [
    <SymbolLayer
      key="pins"
      id={PINS_LAYER}
      belowLayerID={belowLayerID}
      filter={isSingle}
      minZoomLevel={minZoomLevel}
      style={mapStyles.pin}
    />,
    <CircleLayer
      key="clusters"
      id="campgroundCluster"
      belowLayerID={belowLayerID}
      filter={isCluster}
      minZoomLevel={minZoomLevel}
      maxZoomLevel={FIRST_PIN_ZOOM}
      style={mapStyles.cluster}
    />,
    <SymbolLayer
      key="counts"
      id="pointCount"
      belowLayerID={belowLayerID}
      filter={isCluster}
      minZoomLevel={minZoomLevel}
      maxZoomLevel={FIRST_PIN_ZOOM}
      style={mapStyles.clusterCount}
    />,
  ];
  if (showCampgroundIcons) {
    layers.push(
      <SymbolLayer
        key="icons"
        id="campgroundIconActive"
        belowLayerID={belowLayerID}
        minZoomLevel={isClustering ? FIRST_PIN_ZOOM : minZoomLevel}
        style={mapStyles.pin}
      />,
    );
  }
  return (
    <ShapeSource
      id="campgroundClusters"
      cluster={cluster}
      clusterRadius={clusterRadius}
      clusterMaxZoomLevel={CLUSTER_MAX_ZOOM_LEVEL}
      hitbox={hitbox}
      shape={pins}
      {...sourceProps}
    >
      {layers}
    </ShapeSource>
  );
});
