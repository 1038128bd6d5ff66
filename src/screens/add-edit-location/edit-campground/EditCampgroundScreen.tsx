import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { getOperators } from '@/actions/fetch';
import { Footer, useComponentDimensions, View, type ViewRef } from '@/components';
import {
  Form,
  FormButton,
  FormContainer,
  FormInput,
  FormRadioButtonGroup,
  FormRequestError,
} from '@/components/form';
import { RequestErrorBox } from '@/components/form/FormRequestError';
import { useFormValue } from '@/components/form/useForm';
import { editCampgroundValidations } from '@/components/form/validation/ruleSets';
import { useGeolocation } from '@/map/geolocation';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useAppDispatch } from '@/store/react';
import { Section } from '../details/Section';
import { SeasonDate } from '../details/sections/SeasonDate';
import { AmenityFields } from './AmenityFields';
import { ContactFields } from './ContactFields';
import { toFormValues } from './campgroundValues';
import { FormMap } from './FormMap';
import { PriceFields } from './PriceFields';
import { problems } from './problems';
import { useSaveCampground } from './useSaveCampground';

function ProblemFields() {
  const isOther = useFormValue('flag') === 'other';
  return (
    <>
      <FormRadioButtonGroup.FlexStart id="flag" options={problems} canClear />
      {isOther && (
        <FormInput
          id="additionalComments"
          placeholder="What should we know about this campground?"
          multiline
        />
      )}
    </>
  );
}

/** All that is known of a campground, on one page. */
export function EditCampgroundScreen() {
  const { campground } = useRouteParams<'EditCampground'>();
  const { geolocation } = useGeolocation();
  const dispatch = useAppDispatch();
  const [initialValues] = useState(() => toFormValues(campground, geolocation.position.coords));
  const { save, isSaving, canWait, reportFailure, submitUrl } = useSaveCampground(initialValues);
  const [footer, onFooterLayout] = useComponentDimensions();
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<ViewRef>(null);
  const { id } = initialValues;
  const title = id ? 'Edit Campground' : 'Add Campground';

  useEffect(() => {
    dispatch(getOperators());
  }, [dispatch]);

  return (
    <Form
      initialValues={initialValues}
      validations={editCampgroundValidations}
      onSubmit={save}
      scrollViewRef={scrollView}
      containerViewRef={content}
    >
      <FormContainer
        title={title}
        headerTitle={title}
        topInset="header"
        scrollViewRef={scrollView}
        contentContainerStyle={{ paddingBottom: footer.height }}
      >
        <View setRef={content}>
          <ContactFields />
          <Section header="Location">
            <FormMap />
          </Section>
          <Section header="Pricing">
            <PriceFields />
          </Section>
          <Section header="Season Start">
            <View.Column gap="base">
              <SeasonDate edge="Start" stored={campground?.seasonStart} />
            </View.Column>
          </Section>
          <Section header="Season End">
            <View.Column gap="base">
              <SeasonDate edge="End" stored={campground?.seasonEnd} />
            </View.Column>
          </Section>
          <Section header="Accommodations">
            <AmenityFields />
          </Section>
          {id && (
            <Section header="Report a Problem">
              <ProblemFields />
            </Section>
          )}
        </View>
      </FormContainer>
      <Footer onLayout={onFooterLayout}>
        <RequestErrorBox {...reportFailure} />
        <FormRequestError formSubmitUrl={submitUrl} isLoading={isSaving} canCommitOffline={canWait} />
        <FormButton id="save" eventID="edit_campground" label="Save" />
      </Footer>
    </Form>
  );
}
