import { useAnimatedHeader } from '@/navigation/headers';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { ResultPage } from './ResultPage';

export function ForgotPasswordSuccess() {
  const navigation = useSafeNavigation();
  const openSignIn = () => navigation.navigate('SignIn');
  useAnimatedHeader({ rightClose: true, hideShadow: true, onRightPress: openSignIn });
  return (
    <ResultPage
      title="Check Your Email!"
      image={{ uri: 'icon_email_sent', width: 200, height: 100 }}
      button={{
        id: 'forgotSuccess',
        eventID: 'forgot_password_success',
        label: 'Got It',
        onPress: openSignIn,
      }}
    >
      If an account exists with this email address, we will send instructions to you shortly.
    </ResultPage>
  );
}
