import type { FormFieldConfig } from '@/components/form/FormFieldConfig';

export const DATES_AND_SITE_STEP = 'datesAndSiteType';

type Steps = Pick<FormFieldConfig, 'name'>[];

/** The server may go on asking for the site before it knows the later steps. */
export const isOnlyDatesAndSite = (steps: Steps) =>
  steps.length === 1 && steps[0].name === DATES_AND_SITE_STEP;

/** What follows a step, by the steps that the server has answered with. */
export function getWizardMove(stepIndex: number, steps: Steps, newSteps: Steps): 'advance' | 'submit' {
  const isLast = stepIndex === newSteps.length - 1;
  return isOnlyDatesAndSite(newSteps) || !isLast || steps.length > newSteps.length ? 'advance' : 'submit';
}
