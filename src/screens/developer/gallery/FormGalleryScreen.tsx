/*
 * Renders a scrolling form from the groups in formGroups, followed by the fields placed by hand
 * and a submit button. Form gets the rules, the extra field types and both refs, and what it
 * passes to onSubmit goes into state and is printed as JSON below the button. The form, its
 * container and each group share one scroll ref.
 */
import { useRef, useState } from 'react';
import type { View as PlatformView, ScrollView } from 'react-native';
import { Text, View } from '@/components';
import { Form, FormButton, FormContainer, FormGroup } from '@/components/form';
import { driveTimeField } from '@/map/driveTime/field/driveTimeField';
import { questionsField } from '@/screens/campground/amenityQuestions/questionsField';
import { formGroups } from './formFields';
import { HandPlacedFields } from './HandPlacedFields';

/**
 * The keys are field names from formGroups, so renaming a field there means renaming its rule
 * here.
 */
const validations = {
  name: { presence: { allowEmpty: false, message: 'is required' } },
  email: { email: true },
};

/**
 * Merged by type name; if both maps held the same name, the entry from questionsField would win.
 */
const fieldTypes = { ...driveTimeField, ...questionsField };

/** A form with every type of field; shows what it hands over. */
export function FormGalleryScreen() {
  const scrollViewRef = useRef<ScrollView>(null);
  const containerViewRef = useRef<PlatformView>(null);
  // Undefined until the first submission, which keeps the output hidden. An empty object is truthy
  // and would print as {}.
  const [submitted, setSubmitted] = useState<object>();
  return (
    <Form
      validations={validations}
      fieldTypes={fieldTypes}
      onSubmit={setSubmitted}
      scrollViewRef={scrollViewRef}
      containerViewRef={containerViewRef}
    >
      <FormContainer
        scrollViewRef={scrollViewRef}
        title="Form Fields"
        headerTitle="Form Fields"
        topInset="header"
        bottomInset="bottom"
      >
        <View setRef={containerViewRef}>
          {formGroups.map((group) => (
            <View.Column key={group.name} marginBottom="mediumLarge">
              <FormGroup field={group} depth={1} scrollRef={scrollViewRef} />
            </View.Column>
          ))}
          <HandPlacedFields />
          <FormButton id="submit" eventID="gallery_form_submit" label="Submit" />
          {submitted && (
            <Text.BodySmall testID="submitted" marginTop="medium" aria-live="polite">
              {JSON.stringify(submitted, null, 2)}
            </Text.BodySmall>
          )}
        </View>
      </FormContainer>
    </Form>
  );
}
