import { useFocusEffect } from '@react-navigation/native';
import { type ComponentType, useCallback, useEffect } from 'react';
import { useLatestCallback, View } from '@/components';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useAuthProtectedRoute } from '@/screens/auth/gates/useAuthProtectedRoute';
import { QuarvelAlertsAddPhoneNumber } from '../steps/QuarvelAlertsAddPhoneNumber';
import { QuarvelAlertsConfirmation } from '../steps/QuarvelAlertsConfirmation';
import { QuarvelAlertsCongrats } from '../steps/QuarvelAlertsCongrats';
import { QuarvelAlertsNumberNights } from '../steps/QuarvelAlertsNumberNights';
import { QuarvelAlertsPickArrivalDate } from '../steps/QuarvelAlertsPickArrivalDate';
import { QuarvelAlertsSelectCampgrounds } from '../steps/QuarvelAlertsSelectCampgrounds';
import { QuarvelAlertsSelectLocation } from '../steps/QuarvelAlertsSelectLocation';
import { useOpenMyAlerts } from '../useOpenMyAlerts';
import { useCreateQuarvelAlertContext } from './CreateQuarvelAlertContext';
import { quarvelAlertStepNames, type StepName, type StepProps, stepTotal } from './steps';

const steps: Record<StepName, ComponentType<StepProps>> = {
  QuarvelAlertsSelectLocation,
  QuarvelAlertsSelectCampgrounds,
  QuarvelAlertsPickArrivalDate,
  QuarvelAlertsNumberNights,
  QuarvelAlertsAddPhoneNumber,
  QuarvelAlertsConfirmation,
  QuarvelAlertsCongrats,
};

/** One step of the way to an alert. */
export function QuarvelAlertsWizard() {
  const { stepIndex = 0, copyScanId } = useRouteParams<'QuarvelAlertsWizard'>();
  const { submission, setEditDisabledSteps } = useCreateQuarvelAlertContext();
  const openMyAlerts = useLatestCallback(useOpenMyAlerts());
  const name = quarvelAlertStepNames[stepIndex];
  const Step = steps[name];

  // A copy is for another date.
  const asksForDate = stepIndex === 0 && Boolean(copyScanId);
  useEffect(() => {
    const dateStep = 'QuarvelAlertsPickArrivalDate';
    if (asksForDate)
      setEditDisabledSteps((names) => (names.includes(dateStep) ? names : [...names, dateStep]));
  }, [asksForDate, setEditDisabledSteps]);

  // A browser's back button would lead to a step that sends the same alert again.
  const isOver = submission === 'accepted' && name !== 'QuarvelAlertsCongrats';
  useFocusEffect(
    useCallback(() => {
      if (isOver) openMyAlerts();
    }, [isOver, openMyAlerts]),
  );

  return useAuthProtectedRoute(
    <View.Column flex backgroundColor="$colors-baseWhite">
      <Step stepCurrent={stepIndex + 1} stepTotal={stepTotal} />
    </View.Column>,
    { screenMode: 'modal' },
  );
}
