/*
 * Starts the path for a place that is listed already: the user chooses to edit it or to report it.
 * The screen puts the wizard's context into edit mode with the place from the route, and the
 * chosen mode then goes both into the context and into the params of the Edit step. Opening the
 * screen and choosing an option each send an analytics event.
 */
import { useEffect, useLayoutEffect } from 'react';
import { Button, Footer, Text, useComponentDimensions, View } from '@/components';
import { Form, FormRadioButtonGroup } from '@/components/form';
import type { RadioOption } from '@/components/form/fields/FormRadioButton';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { editLocationClick, editLocationStart } from '@/services/analytics/eventNames';
import { type EditMode, useAddEditWizardContext } from '../AddEditWizardContext';
import { useFocus } from '../FocusedScreenContext';
import { Header } from '../Header';
import { StepBody } from '../StepBody';
import { useAddEditWizardNavigation } from '../useAddEditWizardNavigation';
import { useFormSelection } from '../useFormSelection';

/**
 * The label is what the user reads and clickLabel is what analytics receives. The two differ in
 * one capital letter for the report, so the one can be reworded without changing the other.
 */
const options: (RadioOption & { value: EditMode; clickLabel: string })[] = [
  {
    value: 'edit',
    label: 'Edit Details',
    clickLabel: 'Edit Details',
    description: 'Update information on the listing to help fellow campers.',
    icon: 'edit',
    iconTintColor: '$colors-interactionPrimary',
  },
  {
    value: 'flag',
    label: 'Report for Removal',
    clickLabel: 'Report For Removal',
    description: 'Flag the listing to be removed from The Quarvel.',
    icon: 'flag',
    iconTintColor: '$colors-interactionErrorRed',
  },
];

/** Edits a listed place or reports it for removal. */
export function SuggestAnEdit() {
  const { mode = 'public', location } = useRouteParams<'SuggestAnEdit'>();
  const { navigate } = useSafeNavigation();
  const { goBack } = useAddEditWizardNavigation();
  const { setIsEditMode, setLocation, setEditMode, goToPreviousStep } = useAddEditWizardContext();
  // The options live outside the component, so their objects stay the same between renders and
  // don't set off the effect on selectedOption by themselves.
  const { selectedOption, watchValues } = useFormSelection({ options });
  const [{ height }, onFooterLayout] = useComponentDimensions();
  useFocus('SuggestAnEdit');

  // Before the first drawing, whose header would else speak of adding.
  useLayoutEffect(() => {
    setIsEditMode(true);
    setLocation(location);
  }, [location, setIsEditMode, setLocation]);
  // Runs after each render, without a dependency list, so that the shared ref points to the newest
  // goBack.
  useEffect(() => {
    goToPreviousStep.current = goBack;
  });

  const locationType = location?.type;
  // Depends on the type alone, so it is sent on opening and not again when the user picks an
  // option.
  useEffect(() => {
    AnalyticsService.event(editLocationStart, { locationType });
  }, [locationType]);
  // Sent on selection, not on Continue: choosing edit and then flag sends two events. The first
  // render has no selection and sends none.
  useEffect(() => {
    if (!selectedOption) return;
    const { value: editType, clickLabel } = selectedOption;
    AnalyticsService.event(editLocationClick, { locationType, editType, clickLabel });
  }, [selectedOption, locationType]);

  // Without a location there is nothing to edit, so the press does nothing. The context gets the
  // mode before the move, because later steps such as Success read it there, while the Edit step
  // gets it as a param.
  const next = () => {
    if (!selectedOption || !location) return;
    const { value: editMode } = selectedOption;
    setEditMode(editMode);
    navigate('AddEditLocation', { screen: 'Edit', params: { mode, location, edit: true, editMode } });
  };
  return (
    <View.Column flex>
      <StepBody footerHeight={height}>
        <Header title="Suggest an Edit" />
        <Form disableHeader watchValues={watchValues}>
          <FormRadioButtonGroup.FlexStart id="editType" options={options} boxed boldSelectedLabel />
        </Form>
      </StepBody>
      <Footer onLayout={onFooterLayout}>
        <Button.Primary eventID="press" disabled={!selectedOption} fullWidth onPress={next}>
          <Text.CtaButton fontColor="$colors-baseWhite">Continue</Text.CtaButton>
        </Button.Primary>
      </Footer>
    </View.Column>
  );
}
