/*
 * Places form fields directly as components, where formGroups describes them as data, and adds a
 * button that opens another form in a bottom sheet. The sheet's form starts from the values that
 * useBottomSheetForm returns and submits through the function from the same hook, so both ends of
 * its data meet in SheetButton.
 */
import { Button, Text, useBottomSheet, View } from '@/components';
import { FormBoxedCheckboxGroup, FormBoxedMultiSelect, FormField, FormSelect } from '@/components/form';
import { BottomSheetForm } from '@/components/form/BottomSheetForm';
import { FormInputPrice } from '@/components/form/fields/FormInputPrice';
import { FormMaskedPhoneInput } from '@/components/form/fields/FormMaskedInput';
import { ToggleDetails } from '@/components/form/fields/ToggleDetails';
import { useBottomSheetForm } from '@/components/form/useBottomSheetForm';
import { questionsField } from '@/screens/campground/amenityQuestions/questionsField';
import { selectAmenitiesSheetToggle } from '@/store/ui/uiSelectors';
import { sheetQuestions } from './formFields';
import { Section } from './Section';

/**
 * Asks sheetQuestions and not the questions of the page's own form, so the two sets of answers
 * have different keys: hasWater and hasCabins here, hasShowers and hasWifi there.
 */
function SheetButton() {
  const sheet = useBottomSheet();
  const [values, apply] = useBottomSheetForm();
  // The content function closes over the values of the render in which the button was pressed, so
  // that is the changeset the sheet's form is given.
  const open = () =>
    sheet.show({
      title: 'Questions',
      backdrop: true,
      contentContainsScrollView: true,
      toggleSelector: selectAmenitiesSheetToggle,
      // This name is also the countField of sheetQuestions; the two have to change together for
      // the sheet's count to belong to its own questions.
      countSelector: (state) => state.ui.rvSheetCount,
      content: (contentHeight, onContentLayout) => (
        <BottomSheetForm
          id="gallery_questions"
          fieldTypes={questionsField}
          changeset={values}
          onSubmit={apply}
          contentHeight={contentHeight}
          onContentLayout={onContentLayout}
        >
          <FormField field={sheetQuestions} />
        </BottomSheetForm>
      ),
    });
  return (
    <Button.Outline id="gallery_form_sheet" fullWidth onPress={open}>
      <Text.CtaButton fontColor="$colors-interactionPrimary">Answer in a sheet</Text.CtaButton>
    </Button.Outline>
  );
}

/** The fields that screens place themselves, beside those described as data. */
export const HandPlacedFields = () => (
  <Section title="Placed by hand">
    <View.Column gap="base">
      <FormMaskedPhoneInput id="mobile" label="Mobile phone" keyboardType="phone-pad" />
      <FormInputPrice id="price" label="Price" placeholder="Enter a price" keyboardType="numeric" />
      <FormSelect.Autocomplete id="town" label="Town" placeholder="Where to?" nativeNavigation />
    </View.Column>
    <FormBoxedMultiSelect
      id="roads"
      options={[
        { name: 'toll', label: 'Toll roads', icon: 'car' },
        { name: 'ferry', label: 'Ferries', description: 'Where there is no bridge' },
      ]}
    />
    <FormBoxedCheckboxGroup options={[{ name: 'news', label: 'Newsletter', subLabel: 'Once a month' }]} />
    <ToggleDetails id="gallery" renderDetails={() => <Text.Body>Quiet hours begin at 10 PM.</Text.Body>} />
    <SheetButton />
  </Section>
);
