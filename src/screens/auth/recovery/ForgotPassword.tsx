import { requestPasswordReset } from '@/actions/session/passwordReset';
import { Text } from '@/components';
import { Form, FormButton, FormContainer, FormHeader, FormInput, FormRequestError } from '@/components/form';
import { FieldColumn } from '@/components/form/FieldColumn';
import { passwordRequestResetValidations } from '@/components/form/validation/ruleSets';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppDispatch } from '@/store/react';
import { emailFieldProps } from '../fieldProps';

/** Asks for an e-mail with a link to a new password. */
export function ForgotPassword() {
  const navigation = useSafeNavigation();
  const dispatch = useAppDispatch();

  const submit = async ({ email }: { email: string }) => {
    // The form shows the failed request.
    const isOnItsWay = await dispatch(requestPasswordReset(email)).catch(() => false);
    if (isOnItsWay) navigation.navigate('ForgotPasswordSuccess');
  };

  return (
    <Form validations={passwordRequestResetValidations} onSubmit={submit}>
      <FormContainer
        headerTitle="Forgot Password?"
        renderTitle={([, onTitleLayout]) => (
          <FormHeader onLayout={onTitleLayout}>Forgot Password?</FormHeader>
        )}
        topInset="header"
        bottomInset="bottom"
        testID="joinScrollView"
      >
        <Text.Body textAlign="center" marginBottom="mediumLarge">
          Enter your email to receive instructions on how to reset your password.
        </Text.Body>
        <FieldColumn>
          <FormInput
            {...emailFieldProps}
            id="email"
            autoFocus
            returnKeyShouldSubmit
            testID="forgotPasswordEmailField"
          />
        </FieldColumn>
        <FormRequestError formSubmitUrl="POST-reset-password" />
        <FormButton label="Send Email" id="forgotPassword" eventID="forgot_password" />
      </FormContainer>
    </Form>
  );
}
