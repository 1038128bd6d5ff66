import { useCallback } from 'react';
import { useDisplayedMapKey } from '@/map/contexts/SearchMapContext';
import type { LngLat } from '@/map/geo/types';
import type { PressedPin } from '@/map/search/overlappingPins';
import type { SelectedResult } from '@/map/search/types';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { useCycleOverlappingPins } from '@/map/search/useOnCampgroundShapeSourceSelected';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectTripUI } from '../state/tripUISelectors';
import { updateTripUI } from '../state/updateTripUI';

/** What a press on a stop or a fuel station does: its card shows, and no other. */
export function useSelectTripPin(selected?: SelectedResult | null) {
  const dispatch = useAppDispatch();
  const mapKey = useDisplayedMapKey();
  const pick = useCycleOverlappingPins(selected);
  const isPlacingStop = useAppSelector(selectTripUI)?.activeMode === 'customStop';
  return useCallback(
    (press: { features: object[] }) => {
      const { id, properties, geometry } = pick(press as { features: PressedPin[] }) ?? {};
      if (isPlacingStop || !properties) return;
      const selection: SelectedResult = {
        id: String(properties.id ?? id),
        type: String(properties.type),
        coordinates: geometry?.coordinates as LngLat | undefined,
        origin: 'map',
      };
      dispatch(updateAppliedSearch({ selectedResult: null }, mapKey));
      const isFuel = selection.type === 'fuelStations';
      dispatch(
        updateTripUI({
          selectedFuelStationCarouselResult: isFuel ? selection : null,
          selectedWaypointCarouselResult: isFuel ? null : selection,
        }),
      );
    },
    [dispatch, mapKey, pick, isPlacingStop],
  );
}
