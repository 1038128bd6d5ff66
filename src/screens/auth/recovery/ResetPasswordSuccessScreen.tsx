import { useAnimatedHeader } from '@/navigation/headers';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { ResultPage } from './ResultPage';

export function ResetPasswordSuccessScreen() {
  const navigation = useSafeNavigation();
  const openApp = () => navigation.navigate('Root');
  useAnimatedHeader({ title: 'Success', rightClose: true, onRightPress: openApp });
  return (
    <ResultPage
      image={{ uri: 'password_success', width: 300, height: 300 }}
      button={{ id: 'dismiss', eventID: 'reset_password_success', label: 'Ok', onPress: openApp }}
    >
      Your Password has been updated.
    </ResultPage>
  );
}
