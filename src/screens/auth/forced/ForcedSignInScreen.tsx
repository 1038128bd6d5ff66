import { useState } from 'react';
import { signIn } from '@/actions/session/signIn';
import { Button, Text } from '@/components';
import { Form, FormButton, FormContainer, FormInput, FormRequestError } from '@/components/form';
import { SIGNIN_VALIDATIONS } from '@/components/form/validation/ruleSets';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppDispatch } from '@/store/react';
import { useAuthExit } from '../exits/useAuthExit';
import { FieldColumn } from '../FieldColumn';
import { emailFieldProps, passwordFieldProps } from '../fieldProps';
import { ThirdPartyAuth } from '../providers/ThirdPartyAuth';
import { OrDivider } from '../signIn/OrDivider';
import { backgroundStyle, LogoTitle } from './LogoTitle';

/** Sign-in for who comes from the start screen and has an account. */
export function ForcedSignInScreen() {
  const navigation = useSafeNavigation();
  const dispatch = useAppDispatch();
  const leave = useAuthExit();
  const [isLoading, setIsLoading] = useState(false);

  const submit = async ({ username, password }: { username: string; password: string }) => {
    setIsLoading(true);
    try {
      const session = await dispatch(signIn({ username, password, grantType: 'password' }));
      if (session) leave('forcedSignIn', session.user);
    } catch {
      // The form shows the failed request.
    } finally {
      setIsLoading(false);
    }
  };

  return (
    <Form validations={SIGNIN_VALIDATIONS} onSubmit={submit}>
      <FormContainer
        headerTitle="Welcome Back"
        renderTitle={([, onTitleLayout]) => (
          <LogoTitle onLayout={onTitleLayout}>Nice to See You Again!</LogoTitle>
        )}
        topInset="top"
        bottomInset="bottom"
        style={backgroundStyle}
        testID="signIn"
      >
        <Text.Body textAlign="center" marginBottom="mediumLarge">
          {'Choose the sign in method\n you used previously.'}
        </Text.Body>
        <FieldColumn>
          <FormInput {...emailFieldProps} id="username" placeholder="Email" autoFocus nextInput="password" />
          <FormInput {...passwordFieldProps} id="password" returnKeyShouldSubmit />
        </FieldColumn>
        <FormRequestError formSubmitUrl="POST-oauth/token" isLoading={isLoading} />
        <FormButton label="Sign In" id="signInButton" eventID="sign_in" />
        <Button.Unstyled
          id="forgotPassword"
          eventID="forgot_password"
          onPress={() => navigation.navigate('ForgotPassword')}
        >
          <Text.CtaButton fontColor="$colors-interactionPrimary">Forgot Password?</Text.CtaButton>
        </Button.Unstyled>
        <OrDivider />
        <ThirdPartyAuth
          border
          onAuthStarted={() => setIsLoading(true)}
          onAuthFailed={() => setIsLoading(false)}
          onAuthenticated={(user, provider) => {
            setIsLoading(false);
            leave('forcedProvider', user, provider);
          }}
        />
      </FormContainer>
    </Form>
  );
}
