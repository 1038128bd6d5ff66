import { Button, ScaledStyleSheet, shadows, Text, View } from '@/components';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { retryFuelStations } from '../commands/getFuelStationsForTrip';
import { selectFuelSearch } from '../state/tripUISelectors';

/** Says why there is no fuel on the map. */
export function FuelNotice() {
  const dispatch = useAppDispatch();
  const search = useAppSelector(selectFuelSearch);
  if (search !== 'failed' && search !== 'empty') return null;
  return (
    <View style={styles.card} accessibilityLiveRegion="polite">
      <Text.BodySmall textAlign="center">
        {search === 'empty' ? 'No fuel stations found.' : 'Fuel stations couldn’t be loaded.'}
      </Text.BodySmall>
      {search === 'failed' && (
        <Button.Unstyled eventID="trip_fuel_retry" onPress={() => void dispatch(retryFuelStations())}>
          <Text.BodySmallBold fontColor="$colors-interactionPrimary">Retry</Text.BodySmallBold>
        </Button.Unstyled>
      )}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  card: {
    alignSelf: 'center',
    gap: '@small',
    // Beside it are the buttons of the map.
    maxWidth: '60%',
    marginTop: '@mediumSmall',
    paddingHorizontal: '@medium',
    paddingVertical: '@base',
    borderRadius: '@borderRadiusLarge',
    backgroundColor: '$colors-baseWhite',
    ...shadows.quarvelBoxShadow,
  },
});
