/*
 * Asks whether the user manages the place or camps there. A camper goes on to the search step; a
 * manager is sent to the claim page, and the wizard closes.
 */
import { useState } from 'react';
import { View } from '@/components';
import { Form, FormRadioButtonGroup } from '@/components/form';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { locationAddDeclareManager } from '@/services/analytics/eventNames';
import { QUARVEL_CLAIM } from '@/services/links';
import { openURL } from '@/services/urls';
import { AddEditWizardFooter } from '../AddEditWizardFooter';
import { useFocus } from '../FocusedScreenContext';
import { Header } from '../Header';
import { StepBody } from '../StepBody';
import { useAddEditWizardNavigation } from '../useAddEditWizardNavigation';
import { useFormSelection } from '../useFormSelection';
import { useStepView } from '../useStepView';

/**
 * The values are compared in next, so a renamed 'camper' here would send campers to the claim page
 * as well.
 */
const reporterTypes = [
  { value: 'manager', label: 'I am the manager' },
  { value: 'camper', label: 'I am a camper' },
];

/** Managers claim their place elsewhere. */
export function ReporterType() {
  // Passed on unchanged to the search step, which picks its texts by it; 'public' stands in if the
  // route has none.
  const { mode = 'public' } = useRouteParams<'ReporterType'>();
  const { navigate } = useSafeNavigation();
  const { exit } = useAddEditWizardNavigation();
  // isValid controls the Continue button, and selectedOption tells next which answer was given.
  const { selectedOption, isValid, watchValues } = useFormSelection({ options: reporterTypes });
  const [footerHeight, setFooterHeight] = useState(0);
  useFocus('ReporterType');
  useStepView(locationAddDeclareManager);

  // The choice has two ends. A camper stays in the wizard and returns early; any other answer
  // falls through to the claim page.
  const next = () => {
    if (selectedOption?.value === 'camper')
      return navigate('AddEditLocation', { screen: 'StartBySearching', params: { mode } });
    // The link is opened first and the wizard closed after it, so the user doesn't come back to a
    // half-finished form.
    openURL(QUARVEL_CLAIM);
    exit();
  };
  return (
    <View.Column flex>
      <StepBody footerHeight={footerHeight}>
        <Header title="Manager or Camper" description="Are you the manager of this place or a camper?" />
        <Form disableHeader watchValues={watchValues}>
          <FormRadioButtonGroup.FlexStart id="reporterType" options={reporterTypes} boxed boldSelectedLabel />
        </Form>
      </StepBody>
      <AddEditWizardFooter
        backButton
        buttonText="Continue"
        isValid={isValid}
        onPress={next}
        getFooterHeight={setFooterHeight}
      />
    </View.Column>
  );
}
