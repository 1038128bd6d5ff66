import { NavigationService } from '@/navigation/NavigationService';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { navigateNext } from '@/utils/navigateNext';
import { useUpdateBlankTripSettings } from '../hooks/useUpdateBlankTripSettings';
import { selectDisplayedTrip } from '../state/displayedTrip';
import type { TripEdit } from '../types';

/** Saves the settings. New recommendations need to know first which stops must stay. */
export function useUpdateSettings() {
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  const isRecommended = useAppSelector((state) => selectDisplayedTrip(state)?.recommendStops === true);
  const updateBlankTrip = useUpdateBlankTripSettings();

  return (values: TripEdit) => {
    if (!isRecommended) {
      navigation.goBack();
      updateBlankTrip(values);
      return;
    }
    const selectStops = () => {
      navigation.goBack();
      const params = { tripWizardChangeset: values };
      navigateNext(() => NavigationService.navigate('NativeStack', { screen: 'TripRebuildStops', params }));
    };
    dispatch(
      showPrompt({
        title: 'Stops May Change',
        description:
          'Routing to your Custom Stop requires us to replace some of the recommended campgrounds in your current Trip.',
        leftButtonConfig: { label: 'Cancel' },
        rightButtonConfig: { label: 'Select Stops', action: selectStops },
      }),
    );
  };
}
