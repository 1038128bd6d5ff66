import { useRoute } from '@react-navigation/native';
import omit from 'lodash/omit';
import { getWriteResult, patchUser, postUser } from '@/actions/write';
import { Text } from '@/components';
import {
  Form,
  FormBoxedCheckbox,
  FormButton,
  FormContainer,
  FormInput,
  FormRequestError,
} from '@/components/form';
import {
  MARKETING_JOIN_VALIDATIONS,
  MARKETING_THIRD_PARTY_VALIDATIONS,
} from '@/components/form/validation/ruleSets';
import { useInsetsPadding } from '@/components/hooks';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { User } from '@/store/models/resources';
import { useAppDispatch } from '@/store/react';
import { FieldColumn } from '../FieldColumn';
import { emailFieldProps, passwordFieldProps } from '../fieldProps';
import { coercedUserUpdates } from './coercedUserUpdates';
import { backgroundStyle, LogoTitle } from './LogoTitle';
import { TermsLabel } from './TermsLabel';

interface JoinParams {
  /** Somebody new who has signed in with a provider; the form completes their account. */
  user?: User;
  /** Apple and Google have told the name and the address already. */
  hidePersonalFields?: boolean;
}

const newAccount = { fullName: '', email: '', password: '', newsletter: true };

/** The join form of the start screen's sign-up. */
export function ForcedJoinScreen() {
  const { user, hidePersonalFields = false } = (useRoute().params ?? {}) as JoinParams;
  const navigation = useSafeNavigation();
  const dispatch = useAppDispatch();
  const { bottom } = useInsetsPadding();
  const isCompleting = Boolean(user?.id);

  // biome-ignore lint/suspicious/noExplicitAny: the values of the fields below
  const submit = async (values: any) => {
    const update = { ...omit(values, 'tos'), ...coercedUserUpdates(user, values) };
    const command = isCompleting
      ? patchUser(update as never)
      : postUser({ ...update, type: 'users' } as never);
    const result = await dispatch(getWriteResult(command));
    if (result.status === 'stored' && result.model) navigation.navigate('CamperType');
  };

  return (
    <Form
      initialValues={user ? { ...user } : newAccount}
      validations={
        isCompleting
          ? MARKETING_THIRD_PARTY_VALIDATIONS(hidePersonalFields)
          : MARKETING_JOIN_VALIDATIONS(false)
      }
      onSubmit={submit}
    >
      <FormContainer
        headerTitle="Nice to Meet You!"
        renderTitle={([, onTitleLayout]) => <LogoTitle onLayout={onTitleLayout}>Nice to Meet You!</LogoTitle>}
        topInset="top"
        bottomInset="bottom"
        contentContainerStyle={{ paddingBottom: bottom }}
        style={backgroundStyle}
        testID="joinScrollView"
      >
        <Text.Body textAlign="center" marginBottom="mediumLarge">
          Create your account to get started
        </Text.Body>
        {!hidePersonalFields && (
          <FieldColumn>
            <FormInput
              id="fullName"
              label="Name"
              placeholder="Name"
              autoFocus
              autoCapitalize="none"
              autoCorrect={false}
              nextInput="email"
            />
            <FormInput {...emailFieldProps} id="email" placeholder="Email" nextInput="password" />
            {!isCompleting && <FormInput {...passwordFieldProps} id="password" />}
          </FieldColumn>
        )}
        <Text.TitleSmall textAlign="left" marginTop="medium">
          We have a no spam policy.
        </Text.TitleSmall>
        <Text.Body marginBottom="medium">We'll only send you important stuff.</Text.Body>
        <FormBoxedCheckbox id="newsletter" label="Yes, I'd like occasional outdoor tips sent to my inbox!" />
        <FormBoxedCheckbox id="tos" label={<TermsLabel />} />
        <FormRequestError formSubmitUrl={isCompleting ? `PATCH-users/${user?.id}` : 'POST-users'} />
        <FormButton label="Join The Quarvel" id="joinButton" eventID="join_button" icon="arrowRight" />
      </FormContainer>
    </Form>
  );
}
