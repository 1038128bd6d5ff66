import { useMemo } from 'react';
import { colorParser } from '@/components/theme';
import { FillLayer, LineLayer, ShapeSource } from '@/platform/map';
import type { Bounds } from '../geo/types';
import { areaShape } from './areaShape';

const FILL_END_ZOOM = 8;
/** Above the style and below the app's pins. */
const LAYER_INDEX = 100;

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

/** Outlines the downloaded areas. */
export function OfflineOverlay({ mapPacks, regionCoords, hideFillOnZoom }: Props) {
  const shape = useMemo(() => {
    const boxes = mapPacks?.length ? mapPacks.map(({ bounds }) => bounds) : (regionCoords ?? []);
    return areaShape(boxes.filter((bounds) => bounds != null));
  }, [mapPacks, regionCoords]);
  if (!shape) return null;
  return (
    <ShapeSource id="offlineAreas" shape={shape}>
      <LineLayer id="areaBorder" layerIndex={LAYER_INDEX} style={styles.border} />
      <FillLayer
        id="area"
        layerIndex={LAYER_INDEX}
        maxZoomLevel={hideFillOnZoom ? FILL_END_ZOOM : undefined}
        style={styles.fill}
      />
    </ShapeSource>
  );
}
