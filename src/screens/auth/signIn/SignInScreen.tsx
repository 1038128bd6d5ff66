import { useRoute } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { signIn } from '@/actions/session/signIn';
import { Button, Text } from '@/components';
import { Form, FormButton, FormContainer, FormHeader, FormInput, FormRequestError } from '@/components/form';
import { SIGNIN_VALIDATIONS } from '@/components/form/validation/ruleSets';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppDispatch } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { AuthActionContext } from '../AuthActionContext';
import type { AuthRouteParams } from '../exits/getAuthExit';
import { useAuthExit } from '../exits/useAuthExit';
import { FieldColumn } from '../FieldColumn';
import { emailFieldProps, passwordFieldProps } from '../fieldProps';
import { ThirdPartyAuth } from '../providers/ThirdPartyAuth';
import { OrDivider } from './OrDivider';

/** Sign-in for who has an account. */
export function SignInScreen() {
  const { firstAppOpenNewUser } = (useRoute().params ?? {}) as AuthRouteParams;
  const { setEntryMethod } = useContext(AuthActionContext);
  const navigation = useSafeNavigation();
  const dispatch = useAppDispatch();
  const leave = useAuthExit();
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    if (firstAppOpenNewUser) setEntryMethod?.('firstAppOpenNewUser');
  }, [firstAppOpenNewUser, setEntryMethod]);

  const submit = async ({ username, password }: { username: string; password: string }) => {
    setIsLoading(true);
    try {
      const session = await dispatch(signIn({ username, password, grantType: 'password' }));
      if (session) leave('emailSignIn', session.user);
    } catch {
      // The form shows the failed request.
    } finally {
      setIsLoading(false);
      dispatch(updateUI({ showGlobalLoadingOverlay: false }));
    }
  };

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
        <OrDivider />
        <ThirdPartyAuth
          border
          onAuthStarted={() => setIsLoading(true)}
          onAuthFailed={() => setIsLoading(false)}
          onAuthenticated={(user) => {
            setIsLoading(false);
            leave('signInProvider', user);
          }}
        />
      </FormContainer>
    </Form>
  );
}
