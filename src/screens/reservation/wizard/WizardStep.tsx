import { useContext, useLayoutEffect } from 'react';
import { standardsParser, useComponentDimensions } from '@/components';
import { DatePicker, END_DATE_ID, START_DATE_ID } from '@/components/datePicker';
import { FormContainer } from '@/components/form/FormContainer';
import { FormContext } from '@/components/form/FormContext';
import { FormGroup } from '@/components/form/FormGroup';
import { FormRequestError } from '@/components/form/FormRequestError';
import { StepTracker } from './StepTracker';
import type { useWizard } from './useWizard';
import { WizardBottomBar } from './WizardBottomBar';
import type { WizardProps } from './WizardProps';

const CONFIRM_AND_PAY = 'Confirm and Pay';

/** Takes the name of a relationship out of what the server says. */
export const ERROR_FORMATTER = (text?: string) => text?.replace('campground-accommodation-id - ', '');

interface WizardStepProps {
  wizard: ReturnType<typeof useWizard>;
  props: WizardProps;
  next(values: object): unknown;
  isBusy: boolean;
  endBusy(): void;
}

/** The step that shows, inside the wizard's form, with the bar below it. */
export function WizardStep({ wizard, props, next, isBusy, endBusy }: WizardStepProps) {
  const { step, stepIndex, steps, back } = wizard;
  const { headerTitle, formSubmitUrl, canGoBack = async () => true } = props;
  const [bar, onBarLayout] = useComponentDimensions();
  const { changeSet = {}, values, setValues, setHeaderOptions } = useContext(FormContext);
  const title = typeof headerTitle === 'function' ? headerTitle(step.name) : headerTitle;
  useLayoutEffect(() => setHeaderOptions?.({ title }), [title, setHeaderOptions]);

  const isDates = step.name === 'dates';
  const hasDates = isDates && Boolean(values?.[START_DATE_ID] || values?.[END_DATE_ID]);
  const clearDates = () => setValues?.({ [START_DATE_ID]: '', [END_DATE_ID]: '' });
  const goToStep = async (index: number) => {
    if (await canGoBack()) wizard.goToStep(index);
  };
  const goBack = async () => {
    if (!(await canGoBack())) return;
    endBusy();
    back();
  };
  const backText = stepIndex > 0 ? 'Back' : undefined;
  const nextText = title === CONFIRM_AND_PAY ? title : 'Next';

  const renderBody = () => {
    if (isDates) {
      return <DatePicker title={title} paddingBottom={bar.height + standardsParser('largeXLarge', true)} />;
    }
    const custom = { bottomActionHeight: bar.height, goToStep, next, step, values: changeSet };
    return (
      props.renderCustomStep?.(custom) ?? (
        <FormContainer
          key={step.name}
          headerTitle={title}
          topInset="header"
          contentContainerStyle={{ paddingBottom: bar.height }}
        >
          <FormGroup
            field={step}
            depth={0}
            currentStep={stepIndex + 1}
            hideTitle={props.hideTitlesFromGroups}
          />
        </FormContainer>
      )
    );
  };

  return (
    <>
      {renderBody()}
      {!props.showStepControlConditions?.some((hidesBar) => hidesBar(step)) && (
        <WizardBottomBar
          back={goBack}
          leftText={hasDates ? 'Clear Dates' : backText}
          leftAction={hasDates ? clearDates : undefined}
          rightText={isDates ? 'Search' : nextText}
          loading={isBusy}
          skipValidation={props.skipValidation?.(step)}
          rightDisabled={props.rightDisabled?.(step)}
          onLayout={onBarLayout}
        >
          {formSubmitUrl && (
            <FormRequestError formSubmitUrl={formSubmitUrl} errorFormatter={ERROR_FORMATTER} />
          )}
          <StepTracker stepIndex={stepIndex} stepCount={steps.length} />
        </WizardBottomBar>
      )}
    </>
  );
}
