import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { login } from '@/actions/session/login';
import { resetPassword } from '@/actions/session/passwordReset';
import {
  Footer,
  moderateScale,
  scalingStandards,
  standardsParser,
  useComponentDimensions,
  useMountEffect,
} from '@/components';
import { Form, FormButton, FormContainer, FormInput, FormRequestError } from '@/components/form';
import { FieldColumn } from '@/components/form/FieldColumn';
import { resetPasswordValidations } from '@/components/form/validation/ruleSets';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { decodeUserEmail } from '@/screens/profile/decodeUserEmail';
import { useAppDispatch } from '@/store/react';
import { clearRequest } from '@/store/requests/requestsSlice';
import { newPasswordFieldProps } from '../fieldProps';

/** Takes the new password of a user who came by the link of a reset e-mail. */
export function ResetPasswordScreen() {
  const { email = '', reset_password_token = '' } = useRouteParams<'ResetPassword'>();
  const navigation = useSafeNavigation();
  const dispatch = useAppDispatch();
  const { width } = useSafeAreaFrame();
  const [footer, onFooterLayout] = useComponentDimensions();
  const minWidth = Math.min(
    moderateScale(scalingStandards.guidelineBaseWidth),
    width - 2 * standardsParser('medium'),
  );

  useMountEffect(() => void dispatch(clearRequest('reset-password', 'PUT')));

  const submit = async (values: { password: string; passwordConfirmation: string }) => {
    // The form shows the failed request.
    const answer = await dispatch(resetPassword({ ...values, reset_password_token })).catch(() => undefined);
    if (!answer) return;
    const username = decodeUserEmail(email);
    // Runs on behind the next page; the password has changed whether or not it works.
    dispatch(login({ username, password: values.password, grantType: 'password' })).catch(() => undefined);
    navigation.navigate('ResetPasswordSuccess');
  };

  return (
    <Form validations={resetPasswordValidations} onSubmit={submit}>
      <FormContainer
        headerTitle="Reset Password"
        topInset="header"
        bottomInset="bottom"
        contentContainerStyle={{ paddingBottom: footer.height, minWidth }}
      >
        <FieldColumn isFirst>
          <FormInput
            {...newPasswordFieldProps}
            id="password"
            label="New Password"
            autoFocus
            nextInput="passwordConfirmation"
          />
          <FormInput
            {...newPasswordFieldProps}
            id="passwordConfirmation"
            label="Re-enter New Password"
            returnKeyShouldSubmit
          />
        </FieldColumn>
        <FormRequestError formSubmitUrl="PUT-reset-password" />
      </FormContainer>
      <Footer onLayout={onFooterLayout}>
        <FormButton label="Update" id="resetPassword" eventID="reset_password" />
      </Footer>
    </Form>
  );
}
