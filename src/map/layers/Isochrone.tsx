import type { Feature, Polygon } from 'geojson';
import { useMemo } from 'react';
import { colorParser } from '@/components/theme';
import { FillLayer, LineLayer, ShapeSource } from '@/platform/map';
import { useDriveTimeShapes } from '../driveTime/useDriveTimeState';
import type { Ring } from '../geo/types';
import { MIN_SEARCH_ZOOM_LEVEL } from '../search/constants';
import type { IsochroneShape } from '../search/types';
import { PINS_LAYER } from './mapStyles';

const world: Ring = [
  [-180, -90],
  [180, -90],
  [180, 90],
  [-180, 90],
  [-180, -90],
];

const styles = {
  dimmed: { fillColor: 'rgba(0, 0, 0, 0.3)', fillOutlineColor: 'rgba(0, 0, 0, 0)' },
  clear: { fillColor: 'rgba(255, 255, 255, 0)', fillOutlineColor: 'rgba(255, 255, 255, 0)' },
  outline: {
    lineColor: colorParser('$colors-baseTerracotta'),
    lineCap: 'round',
    lineJoin: 'round',
    lineWidth: 4,
    lineBlur: 1,
  },
} as const;

const place = { belowLayerID: PINS_LAYER, minZoomLevel: MIN_SEARCH_ZOOM_LEVEL };

const worldWithout = (shapes: IsochroneShape[]): Feature<Polygon> => ({
  type: 'Feature',
  properties: {},
  geometry: { type: 'Polygon', coordinates: [world, ...shapes.map(({ coordinates }) => coordinates)] },
});

/** Dims what the drive time does not reach. */
export function Isochrone() {
  const shapes = useDriveTimeShapes();
  const dimmedWorld = useMemo(() => shapes && worldWithout(shapes), [shapes]);
  if (!shapes || !dimmedWorld) return null;
  return (
    <>
      <ShapeSource id="worldShape" shape={dimmedWorld}>
        <FillLayer id="worldFill" style={styles.dimmed} {...place} />
      </ShapeSource>
      {shapes.map((shape, index) => (
        <ShapeSource key={index} id={`driveTimeShape${index}`} shape={shape}>
          <FillLayer id={`driveTimeFill${index}`} style={styles.clear} {...place} />
          <LineLayer id={`driveTimeOutline${index}`} style={styles.outline} {...place} />
        </ShapeSource>
      ))}
    </>
  );
}
