import { Button, Text } from '@/components';
import { Form, FormButton, FormContainer, FormInput, FormRequestError } from '@/components/form';
import { FieldColumn } from '@/components/form/FieldColumn';
import { SIGNIN_VALIDATIONS } from '@/components/form/validation/ruleSets';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { emailFieldProps, passwordFieldProps } from '../fieldProps';
import { ProviderChoice } from '../providers/ProviderChoice';
import { OrDivider } from '../signIn/OrDivider';
import { useEmailSignIn } from '../signIn/useEmailSignIn';
import { backgroundStyle, LogoTitle } from './LogoTitle';

/** Sign-in for who comes from the start screen and has an account. */
export function ForcedSignInScreen() {
  const navigation = useSafeNavigation();
  const { isLoading, setIsLoading, submit } = useEmailSignIn('forcedSignIn');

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
        <ProviderChoice step="forcedProvider" setIsLoading={setIsLoading} above={<OrDivider />} />
      </FormContainer>
    </Form>
  );
}
