import type { FeatureCollection, Point } from 'geojson';
import { useMemo } from 'react';
import type { LngLat } from '../geo/types';

const DEFAULT_ZOOM = 9;

/** The camera and the pin of a map that shows one place. A place without a position has neither. */
export function useCampgroundMap(geometry?: Partial<Point> | null, zoom?: number) {
  const [longitude, latitude] = geometry?.coordinates ?? [];
  return useMemo(() => {
    const geoJson: FeatureCollection<Point> = { type: 'FeatureCollection', features: [] };
    const centerCoordinate: LngLat = [longitude, latitude];
    if (!centerCoordinate.every(Number.isFinite)) return { geoJson };
    geoJson.features.push({
      type: 'Feature',
      geometry: { type: 'Point', coordinates: centerCoordinate },
      properties: { id: 'campgroundDetails', type: 'campgroundSearchResults' },
    });
    return { defaultSettings: { centerCoordinate, zoomLevel: zoom || DEFAULT_ZOOM }, geoJson };
  }, [longitude, latitude, zoom]);
}
