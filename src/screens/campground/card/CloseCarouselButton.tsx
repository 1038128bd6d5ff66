import { ActionButton, type SpacingName } from '@/components';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { updateTripUI } from '@/screens/trips/state/updateTripUI';
import { useAppDispatch } from '@/store/react';

interface Props {
  size?: SpacingName;
  /** For maps that keep a selection of their own. */
  onCloseOverride?(): void;
}

/** Clears the selection, upon which the carousel hides. */
export function CloseCarouselButton({ size = 'largeSmall', onCloseOverride }: Props) {
  const dispatch = useAppDispatch();
  const clearSelection = () => {
    dispatch(updateAppliedSearch({ selectedResult: null }));
    dispatch(updateTripUI({ selectedWaypointCarouselResult: null }));
  };
  return (
    <ActionButton
      id="closeCarousel"
      eventID="close_carousel"
      icon="close"
      tintColor="$colors-baseWhite"
      backgroundColor="$colors-quarvelOverlay"
      size={size}
      onPress={() => (onCloseOverride ?? clearSelection)()}
    />
  );
}
