import { useState } from 'react';
import { postUser } from '@/actions/write';
import { Button, Text, useInsetsPadding, View } from '@/components';
import { Form, FormButton, FormContainer, FormHeader, FormInput, FormRequestError } from '@/components/form';
import { FieldColumn } from '@/components/form/FieldColumn';
import { JOIN_VALIDATIONS } from '@/components/form/validation/ruleSets';
import type { FormErrors } from '@/components/form/validation/types';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { accountSignUpErrorEvent } from '@/services/analytics/eventNames';
import { useAppDispatch } from '@/store/react';
import { useAuthExit } from '../exits/useAuthExit';
import { emailFieldProps, passwordFieldProps } from '../fieldProps';
import { LegalLinks } from '../flow/LegalLinks';

const quoteAll = (texts: (string | undefined)[]) => texts.map((text) => `"${text}"`).join(', ');

/** Tells which rules of the form keep people from joining. */
const reportRefusedJoin = (errors: FormErrors) =>
  AnalyticsService.event(accountSignUpErrorEvent, {
    errorSource: 'Client side',
    errorType: quoteAll(Object.values(errors).map((messages) => messages?.[0])),
    validationErrors: quoteAll(Object.keys(errors)),
  });

const initialValues = { fullName: '', email: '', password: '', newsletter: true };

/** Makes an account and signs in. */
export function JoinScreen() {
  const { referralScreen, popToTopOnAuth } = useRouteParams<'Join'>();
  const navigation = useSafeNavigation();
  const dispatch = useAppDispatch();
  const leave = useAuthExit();
  const { bottom } = useInsetsPadding();
  const [isLoading, setIsLoading] = useState(false);

  const submit = async (values: typeof initialValues) => {
    setIsLoading(true);
    // Never fails: the form shows the failed request.
    const user = await dispatch(postUser({ ...values, type: 'users' }));
    setIsLoading(false);
    if (user) leave('emailJoin', user);
  };

  return (
    <Form
      initialValues={initialValues}
      validations={JOIN_VALIDATIONS}
      watchValidationErrorsOnSubmit={reportRefusedJoin}
      onSubmit={submit}
    >
      <FormContainer
        headerTitle="Create your free account"
        renderTitle={([, onTitleLayout]) => (
          <FormHeader onLayout={onTitleLayout}>Create your free account</FormHeader>
        )}
        topInset="header"
        bottomInset="bottom"
        contentContainerStyle={{ paddingBottom: bottom }}
        testID="joinScrollView"
      >
        <FieldColumn>
          <FormInput
            id="fullName"
            label="First and Last Name"
            placeholder="First and Last Name"
            autoFocus
            autoCapitalize="none"
            autoCorrect={false}
            nextInput="email"
          />
          <FormInput {...emailFieldProps} id="email" placeholder="Email" nextInput="password" />
          <FormInput {...passwordFieldProps} id="password" />
        </FieldColumn>
        <FormRequestError formSubmitUrl="POST-users" shouldSendAmplitudeJoinError isLoading={isLoading} />
        <FormButton label="Join" id="joinButton" eventID="join_button" disabled={isLoading} />
        <View.Row flexWrap="wrap" alignItems="center" justifyContent="center" marginVertical="medium">
          <Text.Body>Already have an account?</Text.Body>
          <Button.Unstyled
            eventID="sign-in"
            onPress={() =>
              navigation.navigate('SignIn', { screen: 'SignIn', params: { referralScreen, popToTopOnAuth } })
            }
          >
            <Text.CtaButton fontColor="$colors-interactionPrimary">{' Sign In'}</Text.CtaButton>
          </Button.Unstyled>
        </View.Row>
        <LegalLinks />
      </FormContainer>
    </Form>
  );
}
