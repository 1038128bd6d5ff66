import { showPrompt } from '@/navigation/prompt/promptSlice';
import { googleMapsTripUrl, openURL, type Point } from '@/services/urls';
import { useAppStore } from '@/store/react';
import { selectWaypointsForDisplayedTrip } from '../state/displayedTrip';

const MANY_STOPS = 11;

/** Hands the displayed trip to Google Maps once the user knows what gets lost. */
export function useExportPrompt() {
  const { dispatch, getState } = useAppStore();
  return () => {
    const stops = selectWaypointsForDisplayedTrip(getState());
    dispatch(
      showPrompt({
        title: 'Warning',
        description:
          stops.length >= MANY_STOPS
            ? 'Google Maps only allows for 11 waypoints. Export anyway?'
            : 'The route shown in Google Maps might differ from the route shown here. Export anyway?',
        leftButtonConfig: { label: 'Cancel' },
        rightButtonConfig: {
          label: 'Export',
          action: () => void openURL(googleMapsTripUrl(stops as Point[])),
        },
      }),
    );
  };
}
