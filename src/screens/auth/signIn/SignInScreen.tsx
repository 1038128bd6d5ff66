import { useContext, useEffect } from 'react';
import { Button, Text } from '@/components';
import { Form, FormButton, FormContainer, FormHeader, FormInput, FormRequestError } from '@/components/form';
import { FieldColumn } from '@/components/form/FieldColumn';
import { SIGNIN_VALIDATIONS } from '@/components/form/validation/ruleSets';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AuthActionContext } from '../AuthActionContext';
import { emailFieldProps, passwordFieldProps } from '../fieldProps';
import { ProviderChoice } from '../providers/ProviderChoice';
import { OrDivider } from './OrDivider';
import { useEmailSignIn } from './useEmailSignIn';

/** Sign-in for who has an account. */
export function SignInScreen() {
  const { firstAppOpenNewUser } = useRouteParams<'SignIn'>();
  const { setEntryMethod } = useContext(AuthActionContext);
  const navigation = useSafeNavigation();
  const { isLoading, setIsLoading, submit } = useEmailSignIn('emailSignIn');

  useEffect(() => {
    if (firstAppOpenNewUser) setEntryMethod?.('firstAppOpenNewUser');
  }, [firstAppOpenNewUser, setEntryMethod]);

  return (
    <Form validations={SIGNIN_VALIDATIONS} onSubmit={submit}>
      <FormContainer
        headerTitle="Welcome Back"
        renderTitle={([, onTitleLayout]) => <FormHeader onLayout={onTitleLayout}>Welcome Back</FormHeader>}
        topInset="header"
        bottomInset="bottom"
        testID="signIn"
      >
        <FieldColumn>
          <FormInput
            {...emailFieldProps}
            id="username"
            placeholder="Email"
            nextInput="password"
            testID="usernameField"
          />
          <FormInput {...passwordFieldProps} id="password" returnKeyShouldSubmit testID="passwordField" />
        </FieldColumn>
        <FormRequestError formSubmitUrl="POST-oauth/token" isLoading={isLoading} />
        <FormButton label="Sign In" id="signInButton" eventID="sign_in" testID="signInButton" />
        <Button.Unstyled
          id="forgotPassword"
          eventID="forgot_password"
          onPress={() => navigation.navigate('ForgotPassword')}
        >
          <Text.CtaButton fontColor="$colors-interactionPrimary" testID="forgotPasswordLink">
            Forgot Password?
          </Text.CtaButton>
        </Button.Unstyled>
        <ProviderChoice step="signInProvider" setIsLoading={setIsLoading} above={<OrDivider />} />
      </FormContainer>
    </Form>
  );
}
