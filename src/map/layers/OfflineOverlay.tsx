import type { FeatureCollection } from 'geojson';
import { useMemo } from 'react';
import { colorParser } from '@/components/theme';
import { FillLayer, LineLayer, ShapeSource } from '@/platform/map';
import type { Bounds } from '../geo/types';
import { areaShape } from './areaShape';
import { PINS_LAYER } from './mapStyles';

const FILL_END_ZOOM = 8;

// Drawn also without areas: layers that come after those of the search map would cover its veil.
const noAreas: FeatureCollection = { type: 'FeatureCollection', features: [] };

const terracotta = colorParser('$colors-baseTerracotta');
const styles = {
  border: { lineColor: terracotta, lineWidth: 1 },
  fill: { fillColor: `${terracotta}2b`, fillOutlineColor: terracotta },
};

interface Props {
  mapPacks?: { bounds?: Bounds | null }[];
  /** Areas that are no map pack; used when there are no packs. */
  regionCoords?: (Bounds | null | undefined)[];
  hideFillOnZoom?: boolean;
}

/** Outlines the downloaded areas on a map with pins. */
export function OfflineOverlay({ mapPacks, regionCoords, hideFillOnZoom }: Props) {
  const shape = useMemo(() => {
    const boxes = mapPacks?.length ? mapPacks.map(({ bounds }) => bounds) : (regionCoords ?? []);
    return areaShape(boxes.filter((bounds) => bounds != null));
  }, [mapPacks, regionCoords]);
  return (
    <ShapeSource id="offlineAreas" shape={shape ?? noAreas}>
      <LineLayer id="areaBorder" belowLayerID={PINS_LAYER} style={styles.border} />
      <FillLayer
        id="area"
        belowLayerID={PINS_LAYER}
        maxZoomLevel={hideFillOnZoom ? FILL_END_ZOOM : undefined}
        style={styles.fill}
      />
    </ShapeSource>
  );
}
