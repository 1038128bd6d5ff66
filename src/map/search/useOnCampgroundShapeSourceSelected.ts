import { useCallback, useContext } from 'react';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { mapPinClickEvent } from '@/services/analytics/eventNames';
import { useAppDispatch } from '@/store/react';
import { MapContext } from '../contexts/MapContext';
import { useAppliedSearch, useDisplayedMapKey, useMapState } from '../contexts/SearchMapContext';
import type { LngLat } from '../geo/types';
import { CLUSTER_MAX_ZOOM_LEVEL } from './constants';
import { type PressedPin, pickOverlappingPin } from './overlappingPins';
import type { SelectedResult } from './types';
import { updateAppliedSearch } from './updateAppliedSearch';

const ZOOM_MS = 250;
const SINGLE_PIN_ZOOM = CLUSTER_MAX_ZOOM_LEVEL + 1;

export const useCycleOverlappingPins = (selectedResult?: SelectedResult | null) =>
  useCallback(
    ({ features }: { features: PressedPin[] }) => pickOverlappingPin(features, selectedResult),
    [selectedResult],
  );

function reportPin({ id, pinType, available }: NonNullable<PressedPin['properties']>, coordinates: LngLat) {
  const [longitude, latitude] = coordinates;
  AnalyticsService.event('campground_pin_click', { id, latitude, longitude });
  if (pinType) AnalyticsService.event(mapPinClickEvent, { pinType, grayPin: available === false });
}

/** What a press on the pins does: a single one is selected, a cluster or a far one comes nearer. */
export function useOnCampgroundShapeSourceSelected(onSelected?: () => void) {
  const dispatch = useAppDispatch();
  const mapKey = useDisplayedMapKey();
  const pick = useCycleOverlappingPins(useAppliedSearch().selectedResult);
  const { zoomLevel = SINGLE_PIN_ZOOM } = useMapState();
  const { camera } = useContext(MapContext);
  return useCallback(
    (press: { features: PressedPin[] }) => {
      const { properties, geometry } = pick(press) ?? {};
      if (!properties) return;
      const coordinates = geometry?.coordinates as LngLat | undefined;
      if (properties.cluster || zoomLevel < SINGLE_PIN_ZOOM) {
        camera?.current?.setCamera({
          centerCoordinate: coordinates,
          zoomLevel: zoomLevel + 1,
          animationDuration: ZOOM_MS,
        });
        return;
      }
      onSelected?.();
      if (!coordinates) return;
      reportPin(properties, coordinates);
      const selectedResult: SelectedResult = {
        id: String(properties.id),
        coordinates,
        origin: 'map',
        type: 'campgroundSearchResults',
        locationType: properties.location_type,
      };
      dispatch(updateAppliedSearch({ selectedResult }, mapKey));
    },
    [dispatch, mapKey, pick, zoomLevel, camera, onSelected],
  );
}
