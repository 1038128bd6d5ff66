import omit from 'lodash/omit';
import { getWriteResult, type NewUser, patchUser, postUser } from '@/actions/write';
import { Text, useInsetsPadding, View } from '@/components';
import {
  Form,
  FormBoxedCheckbox,
  FormButton,
  FormContainer,
  FormInput,
  FormRequestError,
} from '@/components/form';
import { FieldColumn } from '@/components/form/FieldColumn';
import {
  MARKETING_JOIN_VALIDATIONS,
  MARKETING_THIRD_PARTY_VALIDATIONS,
} from '@/components/form/validation/ruleSets';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { PRIVACY_POLICY, TERMS_OF_USE } from '@/services/links';
import { useAppDispatch } from '@/store/react';
import { emailFieldProps, passwordFieldProps } from '../fieldProps';
import { coercedUserUpdates } from './coercedUserUpdates';
import { backgroundStyle, LogoTitle } from './LogoTitle';

/** The label of the terms box, with links to both texts. */
function TermsLabel() {
  const navigation = useSafeNavigation();
  const open = (headerTitle: string, link: string) => () =>
    navigation.navigate('MagazineView', { type: 'legal', headerTitle, link });
  return (
    <View.Row flex={1} style={{ flexWrap: 'wrap' }}>
      <Text.Body>{"I agree to the Quarvel's\u00a0"}</Text.Body>
      <Text.BodyBold testID="terms_of_service" onPress={open('Terms of Use', TERMS_OF_USE)}>
        {'Terms of Use\u00a0'}
      </Text.BodyBold>
      <Text.Body>{'and\u00a0'}</Text.Body>
      <Text.BodyBold testID="privacy_policy" onPress={open('Privacy Policy', PRIVACY_POLICY)}>
        Privacy Policy.
      </Text.BodyBold>
    </View.Row>
  );
}

const newAccount = { fullName: '', email: '', password: '', newsletter: true };

/** The fields below, and the id of a user who only completes an account. */
type Values = NewUser & { id: string; tos?: boolean };

/** The join form of the start screen's sign-up. */
export function ForcedJoinScreen() {
  const { user, hidePersonalFields = false } = useRouteParams<'ForcedJoin'>();
  const navigation = useSafeNavigation();
  const dispatch = useAppDispatch();
  const { bottom } = useInsetsPadding();
  const isCompleting = Boolean(user?.id);

  const submit = async (values: Values) => {
    const update = { ...omit(values, 'tos'), ...coercedUserUpdates(user, values) };
    const command = isCompleting ? patchUser(update) : postUser({ ...update, type: 'users' });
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
