import { useNavigation } from '@react-navigation/native';
import { Text, useGuardedCallback, View } from '@/components';
import { type PromptConfig, showPrompt } from '@/navigation/prompt/promptSlice';
import { useToast } from '@/navigation/toast/ToastProvider';
import { useSignedInCallback } from '@/screens/auth/gates/useSignedInCallback';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { roadTripCompleteEvent } from '@/services/analytics/eventNames';
import { useAppDispatch, useAppStore } from '@/store/react';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import { saveTrip } from '../commands/saveTrip';
import { RECOMMENDED_STOPS_ERROR, TRIP_SAVE_ERROR } from '../constants';
import { useNavToTripSummary } from '../hooks/useNavToTripSummary';
import { selectTripWizardUI } from '../state/tripUISelectors';
import { updateTripWizard } from '../state/tripUISlice';
import { getTripKind } from './getTripKind';

const rightButtonConfig = { label: 'Got It' };

const noStops: PromptConfig = {
  title: RECOMMENDED_STOPS_ERROR,
  description:
    'We could not find recommended stops. Try changing your price and drive time, or start with a blank trip.',
  rightButtonConfig,
};
const notSaved: PromptConfig = {
  title: TRIP_SAVE_ERROR,
  description:
    'We were unable to save your trip at this time. Please check your network connection and try again',
  rightButtonConfig,
};

function ReadyToast({ name, onPress }: { name: string; onPress(): void }) {
  return (
    <View.Column gap="small">
      <Text.BodySmall textAlign="left">{name} is ready.</Text.BodySmall>
      <Text.BodySmallSemiBold
        textAlign="left"
        fontColor="$colors-interactionPrimary"
        eventID="view_new_trip"
        onPress={onPress}
      >
        View My Trip
      </Text.BodySmallSemiBold>
    </View.Column>
  );
}

/** Saves the trip in the making and shows it. Trips belong to a user, so who is signed out signs in first. */
export function useBuildTrip() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const openTrip = useNavToTripSummary();
  const wizard = useNavigation().getParent();
  const { queueToast } = useToast();

  const build = useGuardedCallback(async () => {
    dispatch(updateTripWizard({ isBuilding: true }));
    const values = selectTripWizardUI(store.getState());
    if (!values) return;
    const userId = selectCurrentUserId(store.getState());
    const isSameUser = () => selectCurrentUserId(store.getState()) === userId;
    let id: string | undefined;
    try {
      const trip = await dispatch(saveTrip(values));
      id = trip.id;
      AnalyticsService.event(roadTripCompleteEvent, { roadTripType: getTripKind(values.trip) });
      if (!isSameUser()) return;
      const open = () => openTrip(trip.id, true);
      // Who has gone on meanwhile is not taken away from there.
      if (wizard?.isFocused()) open();
      else
        queueToast(
          { renderToast: () => <ReadyToast name={values.trip.name ?? ''} onPress={open} /> },
          'large',
        );
    } catch (error) {
      if (!isSameUser()) return;
      const hasNoStops = error instanceof Error && error.message === RECOMMENDED_STOPS_ERROR;
      // After the overlay has gone, which in a browser takes the focus back to where it was.
      setTimeout(() => dispatch(showPrompt(hasNoStops ? noStops : notSaved)));
    } finally {
      // Another trip may be in the making by now.
      if (selectTripWizardUI(store.getState()) === values)
        dispatch(updateTripWizard({ isBuilding: false, trip: { id } }));
    }
  }, [dispatch, store, openTrip, wizard, queueToast]);

  return useSignedInCallback(build, { screenModeOverride: 'screen', referralScreen: 'TripWizard' });
}
