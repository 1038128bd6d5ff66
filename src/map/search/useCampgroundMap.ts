import type { FeatureCollection, Point } from 'geojson';
import { useMemo } from 'react';
import type { LngLat } from '../geo/types';

const DEFAULT_ZOOM = 9;

/** The camera and the pin of a map that shows one place. A place without a position has neither. */
export function useCampgroundMap(geometry?: Partial<Point> | null, zoom?: number) {
  const coordinates = geometry?.coordinates;
  return useMemo(() => {
    const geoJson: FeatureCollection<Point> = { type: 'FeatureCollection', features: [] };
    if (!coordinates?.every(Number.isFinite) || coordinates.length < 2) return { geoJson };
    geoJson.features.push({
      type: 'Feature',
      geometry: { type: 'Point', coordinates },
      properties: { id: 'campgroundDetails', type: 'campgroundSearchResults' },
    });
    const centerCoordinate = coordinates as LngLat;
    return { defaultSettings: { centerCoordinate, zoomLevel: zoom || DEFAULT_ZOOM }, geoJson };
  }, [coordinates, zoom]);
}
