/*
 * Starts the adding of a place by asking for its kind. The chosen option supplies everything that
 * follows: the category and type for the shared form values, the step to open next, and the mode
 * that later steps read from their route params. It draws its own footer, whose Back button leaves
 * through goBack.
 */
import { useEffect } from 'react';
import { Button, Footer, Text, useComponentDimensions, View } from '@/components';
import { Form, FormRadioButtonGroup } from '@/components/form';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { locationAddStart, locationAddTypeClick } from '@/services/analytics/eventNames';
import { locationTypeOptions } from '../../locationTypeOptions';
import { useAddEditWizardContext } from '../AddEditWizardContext';
import { useFocus } from '../FocusedScreenContext';
import { Header } from '../Header';
import { StepBody } from '../StepBody';
import { useAddEditWizardNavigation } from '../useAddEditWizardNavigation';
import { useFormSelection } from '../useFormSelection';
import { useStepView } from '../useStepView';

/**
 * The radio buttons take the picture as imageUri; the remaining fields of an option are left out
 * here and read from selectedOption later.
 */
const radioOptions = locationTypeOptions.map(({ value, label, description, image }) => ({
  value,
  label,
  description,
  imageUri: image,
}));

/** What kind of place is added. */
export function ChooseLocationType() {
  const { navigate } = useSafeNavigation();
  const { goBack } = useAddEditWizardNavigation();
  const { chooseKind, goToPreviousStep } = useAddEditWizardContext();
  // Gets the full options, not radioOptions, so that the selection also carries category, type and
  // nextStep.
  const { selectedOption, watchValues } = useFormSelection({ options: locationTypeOptions });
  // The measured footer height goes to StepBody, so the body can leave room for it.
  const [{ height }, onFooterLayout] = useComponentDimensions();
  useFocus('ChooseLocationType');
  useStepView(locationAddStart);
  // Has no dependency list on purpose: it runs after each render, so the shared ref holds the
  // goBack of the latest one.
  useEffect(() => {
    goToPreviousStep.current = goBack;
  });

  // The kind goes into the context before the move, as the next steps work on those form values.
  // The option's value travels separately as mode, because it can be finer than type.
  const next = () => {
    if (!selectedOption) return;
    const { value, category, detailedCategory, type, nextStep } = selectedOption;
    AnalyticsService.event(locationAddTypeClick, { locationType: value });
    chooseKind({ category, detailedCategory, type });
    navigate('AddEditLocation', { screen: nextStep, params: { mode: value } });
  };
  return (
    <View.Column flex>
      <StepBody footerHeight={height}>
        <Header title="Choose a Location" description="What type of location do you want to add?" />
        <Form disableHeader watchValues={watchValues}>
          <FormRadioButtonGroup.SpaceBetween
            id="locationType"
            options={radioOptions}
            boxed
            boldSelectedLabel
          />
        </Form>
      </StepBody>
      <Footer onLayout={onFooterLayout}>
        <View.Row justifyContent="space-between" alignItems="center">
          <Button.Unstyled eventID="press" onPress={goBack}>
            <Text.CtaButton>Back</Text.CtaButton>
          </Button.Unstyled>
          <Button.Primary eventID="press" disabled={!selectedOption} onPress={next}>
            <Text.CtaButton fontColor="$colors-baseWhite">Continue</Text.CtaButton>
          </Button.Primary>
        </View.Row>
      </Footer>
    </View.Column>
  );
}
