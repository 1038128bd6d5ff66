/*
 * Supplies the function that a section's edit and add buttons call. It either navigates to the
 * screen for name and location or opens a bottom sheet whose fields are built from the section's
 * form configuration. The sheet's form starts from the shared values and hands its result back
 * through `apply`.
 */
import { useBottomSheet } from '@/components/bottomSheet';
import { FormGroup } from '@/components/form';
import { BottomSheetForm } from '@/components/form/BottomSheetForm';
import { useBottomSheetForm } from '@/components/form/useBottomSheetForm';
import { View } from '@/components/view';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { questionsField } from '@/screens/campground/amenityQuestions/questionsField';
import { nameAndLocation } from '../sections/nameAndLocation';
import type { SectionConfig } from '../sections/SectionConfig';

/** Opens what edits a section: its fields in the sheet, or the screen of name and location. */
export function useEditSection({ id, formConfig }: SectionConfig) {
  const navigation = useSafeNavigation();
  const { show } = useBottomSheet();
  // The current values and the function that takes over what the sheet submits. The returned
  // handler uses the values of the render that created it, so callers should take the handler from
  // their latest render.
  const [values, apply] = useBottomSheetForm();
  return () => {
    // Returns before the sheet is opened: this one section is edited on a screen of its own.
    if (id === nameAndLocation.id) return navigation.navigate('CampgroundNameAndLocation', {});
    show({
      title: formConfig.label,
      contentContainsScrollView: true,
      toggleSelector: formConfig.toggleSelector,
      countSelector: formConfig.countSelector,
      // A function rather than an element, because the sheet passes in its height and a layout
      // callback for the form to use. The key is the section's id, so a form for another section
      // starts with fresh state instead of reusing this one's.
      content: (contentHeight, onContentLayout) => (
        <BottomSheetForm
          key={id}
          id={id}
          changeset={values}
          validations={formConfig.constraints}
          showErrorsAsPrompt={formConfig.showErrorsAsPrompt}
          fieldTypes={questionsField}
          onSubmit={apply}
          contentHeight={contentHeight}
          onContentLayout={onContentLayout}
        >
          <View.Column paddingTop="base">
            {formConfig.children.map((field) => (
              <View.Column key={field.name} marginTop={field.type === 'group' ? 'mediumSmall' : 'none'}>
                <FormGroup field={field} depth={1} lowOpacityDependsOn={field.lowOpacityDependsOn} />
              </View.Column>
            ))}
          </View.Column>
        </BottomSheetForm>
      ),
    });
  };
}
