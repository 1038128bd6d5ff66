import { StackActions, useNavigation } from '@react-navigation/native';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useCreateQuarvelAlertContext } from './CreateQuarvelAlertContext';
import { quarvelAlertStepNames, type StepName } from './steps';

interface NextOptions {
  stepIncrement?: number;
  /** Steps that from now on start empty. */
  editDisabledSteps?: StepName[];
}

export function useQuarvelAlertsWizardNavigation() {
  const navigation = useNavigation();
  const params = useRouteParams<'QuarvelAlertsWizard'>();
  const { setEditDisabledSteps } = useCreateQuarvelAlertContext();
  const { stepIndex = 0 } = params;

  return {
    stepName: quarvelAlertStepNames[stepIndex],
    goBack: () => navigation.goBack(),
    next({ stepIncrement = 1, editDisabledSteps }: NextOptions = {}) {
      // The answer of a server may come after the step was left.
      if (!navigation.isFocused()) return;
      if (editDisabledSteps) setEditDisabledSteps((names) => [...names, ...editDisabledSteps]);
      const nextParams = { ...params, stepIndex: stepIndex + stepIncrement };
      navigation.dispatch(StackActions.push('QuarvelAlertsWizard', nextParams));
    },
  };
}
