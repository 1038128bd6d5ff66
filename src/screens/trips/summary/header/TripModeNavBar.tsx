import { memo } from 'react';
import { Icon, Text } from '@/components';
import { NavContainer } from '@/navigation/headers';
import { useAppDispatch } from '@/store/react';
import type { TripMode } from '../../state/tripUISlice';
import { updateTripUI } from '../../state/updateTripUI';

const titles: Partial<Record<TripMode, string>> = {
  addStop: 'Add a Stop',
  replaceStop: 'Replace Stop',
  addFuel: 'Add Fuel Stop',
};

interface Props {
  activeMode?: TripMode;
  setShowCustomStopInfoPrompt(show: boolean): void;
}

export const TripModeNavBar = memo(function TripModeNavBar({
  activeMode = 'summary',
  setShowCustomStopInfoPrompt,
}: Props) {
  const dispatch = useAppDispatch();
  const leave = () =>
    dispatch(
      updateTripUI({
        activeMode: 'summary',
        selectedFuelStationCarouselResult: null,
        fuelStationResults: null,
      }),
    );
  return (
    <NavContainer>
      <NavContainer.NavButtonContainer>
        <Icon icon="chevronLeft" size="medium" accessibilityLabel="Back to the trip" onPress={leave} />
      </NavContainer.NavButtonContainer>
      <NavContainer.NavTextContainer>
        <Text.TitleSmall numberOfLines={1}>{titles[activeMode] ?? 'Add Custom Stop'}</Text.TitleSmall>
      </NavContainer.NavTextContainer>
      {activeMode === 'customStop' && (
        <NavContainer.NavButtonContainer right>
          <Icon
            icon="infoCircle"
            size="medium"
            tintColor="$colors-interactionPrimary"
            accessibilityLabel="How to place the stop"
            onPress={() => setShowCustomStopInfoPrompt(true)}
          />
        </NavContainer.NavButtonContainer>
      )}
    </NavContainer>
  );
});
