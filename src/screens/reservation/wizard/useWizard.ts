import { useMemo, useState } from 'react';
import type { FormFieldConfig } from '@/components/form/FormFieldConfig';
import { buildStepValidations } from './buildStepValidations';

/** Where a wizard stands. The steps are taken once; later ones come through `next` and `updateStepsState`. */
export function useWizard(initialSteps: FormFieldConfig[]) {
  const [{ steps, stepIndex }, setState] = useState({ steps: initialSteps, stepIndex: 0 });
  const operations = useMemo(
    () => ({
      next: (newSteps?: FormFieldConfig[]) =>
        setState(({ steps, stepIndex }) => {
          const list = newSteps ?? steps;
          return { steps: list, stepIndex: Math.min(stepIndex + 1, list.length - 1) };
        }),
      back: () => setState((state) => ({ ...state, stepIndex: Math.max(state.stepIndex - 1, 0) })),
      goToStep: (stepIndex: number) => setState((state) => ({ ...state, stepIndex })),
      updateStepsState: (newSteps?: FormFieldConfig[]) =>
        setState((state) => (newSteps ? { ...state, steps: newSteps } : state)),
    }),
    [],
  );
  const validations = useMemo(() => buildStepValidations(steps), [steps]);
  return { steps, stepIndex, step: steps[stepIndex], validations: validations[stepIndex], ...operations };
}
