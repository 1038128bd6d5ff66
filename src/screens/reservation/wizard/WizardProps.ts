import type { ReactNode } from 'react';
import type { FormFieldConfig } from '@/components/form/FormFieldConfig';
import type { FormProps } from '@/components/form/FormProps';
import type { FormValues } from '@/components/form/types';
import type { OneAtATime } from './useOneAtATime';

export interface CustomStepProps {
  /** Height of the bar that covers the end of the step. */
  bottomActionHeight: number;
  goToStep(stepIndex: number): void;
  /** Saves the step and goes on, as the right button does. */
  next(values: FormValues): unknown;
  step: FormFieldConfig;
  /** What has been changed since the wizard opened. */
  values: FormValues;
}

type StepTest = (step: FormFieldConfig) => boolean;

export interface WizardProps extends Pick<FormProps, 'watchValues'> {
  /** At least one; read when the wizard first shows. */
  steps: FormFieldConfig[];
  initialValues?: FormValues;
  headerTitle?: string | ((stepName: string) => string);
  hideTitlesFromGroups?: boolean;
  /** Called before each advance and before the final submit. May give new steps; a failure stays on the step. */
  updateSteps?(values: FormValues, isLastStep: boolean): Promise<FormFieldConfig[] | undefined>;
  /** The final submit. An error as result counts as a failure. */
  onSubmit?(values: FormValues): Promise<unknown>;
  onNextPress?(stepIndex: number): void;
  /** Asked before an earlier step opens. */
  canGoBack?(): Promise<boolean>;
  /** Going to this step needs a signed-in user. */
  authRequiredStepIndex?: number;
  renderCustomStep?(props: CustomStepProps): ReactNode;
  /** The bar is hidden while any of them is true. */
  showStepControlConditions?: StepTest[];
  skipValidation?: StepTest;
  rightDisabled?: StepTest;
  /** The request whose failure the bar shows, such as "PATCH-reservations/7". */
  formSubmitUrl?: string;
  /** What the wizard shares with other tasks that must not run beside it. */
  turns: OneAtATime;
}
