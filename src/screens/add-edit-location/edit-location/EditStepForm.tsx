import { type ReactNode, type RefObject, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { Footer, standardsParser, useComponentDimensions, View, type ViewRef } from '@/components';
import { Form, FormButton, FormContainer } from '@/components/form';
import type { FormButtonProps } from '@/components/form/FormButton';
import type { FormProps } from '@/components/form/FormProps';
import { Header } from '../wizard/Header';

interface Props extends Pick<FormProps, 'initialValues' | 'validations' | 'onSubmit' | 'onValuesChange'> {
  title: string;
  description: string;
  /** Of "Save". */
  disabled: FormButtonProps['disabled'];
  scrollViewRef: RefObject<ScrollView | null>;
  children: ReactNode;
}

/** The form of the step: its heading, what it asks, and "Save" below. */
export function EditStepForm({ title, description, disabled, scrollViewRef, children, ...formProps }: Props) {
  const [footer, onFooterLayout] = useComponentDimensions();
  const content = useRef<ViewRef>(null);
  return (
    <Form {...formProps} disableHeader scrollViewRef={scrollViewRef} containerViewRef={content}>
      <FormContainer
        scrollViewRef={scrollViewRef}
        contentContainerStyle={{ paddingBottom: footer.height + standardsParser('medium', true) }}
      >
        <View.Column setRef={content} backgroundColor="$colors-baseWhite">
          <Header title={title} description={description} />
          {children}
        </View.Column>
      </FormContainer>
      <Footer onLayout={onFooterLayout}>
        <FormButton label="Save" eventID="edit_location_save" disabled={disabled} />
      </Footer>
    </Form>
  );
}
