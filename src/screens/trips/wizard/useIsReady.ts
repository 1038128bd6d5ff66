import { useLayoutEffect, useState } from 'react';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useAppSelector, useAppStore } from '@/store/react';
import { selectDisplayedTripId } from '@/store/ui/uiSelectors';
import { selectTripWizardUI } from '../state/tripUISelectors';
import { useDefaultTripWizard } from './useDefaultTripWizard';
import { useTripWizard } from './useTripWizard';

/** Whether the step can be shown: there is a trip in the making for it. */
export function useIsReady(): boolean {
  const { stepIndex = 0, initialized = false } = useRouteParams<'TripWizard'>();
  const store = useAppStore();
  const reset = useDefaultTripWizard();
  const { exit } = useTripWizard();
  const isBuilt = useAppSelector((state) => Boolean(selectTripWizardUI(state)?.trip.id));
  const [stage, setStage] = useState(() => {
    // A link opens the wizard without anybody having prepared it.
    if (stepIndex === 0 && !initialized) return 'unprepared';
    // The browser's history brings back steps that were left: from there it goes on to the page before.
    return selectDisplayedTripId(store.getState()) ? 'over' : 'ready';
  });
  useLayoutEffect(() => {
    if (stage === 'unprepared') {
      reset();
      setStage('ready');
    } else if (stage === 'over' || isBuilt) exit();
  }, [stage, isBuilt, reset, exit]);
  return stage === 'ready' && !isBuilt;
}
