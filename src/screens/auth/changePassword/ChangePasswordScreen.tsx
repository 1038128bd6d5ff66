import { getWriteResult, patchUser } from '@/actions/write';
import { Footer, useComponentDimensions, useGuardedCallback } from '@/components';
import { Form, FormButton, FormContainer, FormInput, FormRequestError } from '@/components/form';
import { FieldColumn } from '@/components/form/FieldColumn';
import { changePasswordValidations } from '@/components/form/validation/ruleSets';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import { useCloseScreen } from '../exits/useCloseScreen';
import { newPasswordFieldProps, passwordFieldProps } from '../fieldProps';

interface Values {
  currentPassword: string;
  password: string;
}

export function ChangePasswordScreen() {
  const userId = useAppSelector(selectCurrentUserId);
  const close = useCloseScreen();
  const dispatch = useAppDispatch();
  const [footer, onFooterLayout] = useComponentDimensions();

  const save = useGuardedCallback(
    async ({ currentPassword, password }: Values) => {
      if (!userId) return;
      const command = patchUser({ id: userId, type: 'users', currentPassword, password });
      const result = await dispatch(getWriteResult(command));
      // Otherwise the form shows the failed request.
      if (result.status === 'stored') close();
    },
    [userId, dispatch, close],
  );

  return (
    <Form validations={changePasswordValidations} onSubmit={save}>
      <FormContainer
        title="Change Password"
        headerTitle="Change Password"
        topInset="header"
        contentContainerStyle={{ paddingBottom: footer.height }}
      >
        <FieldColumn>
          <FormInput
            {...passwordFieldProps}
            id="currentPassword"
            label="Current Password"
            placeholder={undefined}
            autoFocus
            nextInput="password"
          />
          <FormInput {...newPasswordFieldProps} id="password" label="New Password" returnKeyShouldSubmit />
        </FieldColumn>
        <FormRequestError formSubmitUrl={`PATCH-users/${userId}`} />
      </FormContainer>
      <Footer onLayout={onFooterLayout}>
        <FormButton label="Save" id="save" eventID="change_password" />
      </Footer>
    </Form>
  );
}
