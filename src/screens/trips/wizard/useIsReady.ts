import { useLayoutEffect, useState } from 'react';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useAppStore } from '@/store/react';
import { selectDisplayedTripId } from '@/store/ui/uiSelectors';
import { useDefaultTripWizard } from './useDefaultTripWizard';
import { useTripWizard } from './useTripWizard';

/** Whether the step can be shown: there is a trip in the making for it. */
export function useIsReady(): boolean {
  const { stepIndex = 0, initialized = false } = useRouteParams<'TripWizard'>();
  const store = useAppStore();
  const reset = useDefaultTripWizard();
  const { exit } = useTripWizard();
  const [stage, setStage] = useState(() => {
    // A link opens the wizard without anybody having prepared it.
    if (stepIndex === 0 && !initialized) return 'unprepared';
    // The browser's history brings back steps of a trip that has been built: from there it goes on to the page before.
    return selectDisplayedTripId(store.getState()) ? 'over' : 'ready';
  });
  useLayoutEffect(() => {
    if (stage === 'over') exit();
    if (stage !== 'unprepared') return;
    reset();
    setStage('ready');
  }, [stage, reset, exit]);
  return stage === 'ready';
}
