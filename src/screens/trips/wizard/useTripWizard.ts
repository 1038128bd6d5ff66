import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { useLeavePrompt } from '@/components/form/header/useLeavePrompt';
import { setPath } from '@/components/form/paths';
import { useRouteParams } from '@/navigation/useRouteParams';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { newRoadTripStartEvent } from '@/services/analytics/eventNames';
import { useAppDispatch, useAppStore } from '@/store/react';
import { selectTripWizardUI } from '../state/tripUISelectors';
import { updateTripWizard } from '../state/tripUISlice';
import { getTripKind } from './getTripKind';

/** The ways from one step to another, and out of the wizard. */
export function useTripWizard() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { stepIndex = 0 } = useRouteParams<'TripWizard'>();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const exit = useCallback(() => {
    const steps = navigation.getState();
    // By its key, as several steps may ask for it at once.
    navigation.getParent()?.dispatch((around: NavigationState) => {
      const routes = around.routes.filter(({ state }) => state?.key !== steps.key);
      return CommonActions.reset({ ...around, routes, index: routes.length - 1 });
    });
  }, [navigation]);
  const askToLeave = useLeavePrompt(exit);

  return useMemo(
    () => ({
      next() {
        // A late press on a step that has been left opens nothing.
        if (!navigation.isFocused()) return;
        if (stepIndex === 0) {
          const roadTripType = getTripKind(selectTripWizardUI(store.getState())?.trip);
          AnalyticsService.event(newRoadTripStartEvent, { roadTripType });
        }
        navigation.dispatch(StackActions.push('TripWizard', { stepIndex: stepIndex + 1 }));
      },
      exit,
      close() {
        if (stepIndex > 0) askToLeave();
      },
      /** Changes the trip in the making at once, before the step is done. */
      setState: (id: string, value: unknown) => dispatch(updateTripWizard(setPath({}, id, value))),
    }),
    [navigation, stepIndex, dispatch, store, exit, askToLeave],
  );
}
