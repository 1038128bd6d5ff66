import { Button, Text, useOfflineGuardedCallback, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';

const onlineOnly = { showGenericOfflineNotice: true, audience: { offlineUser: true } };

export function SignInRow({ isSimplified }: { isSimplified: boolean }) {
  const navigation = useSafeNavigation();
  const signIn = useOfflineGuardedCallback(
    () => navigation.navigate('AuthActions', { screen: 'SignIn' }),
    onlineOnly,
  );
  return (
    <View.Row justifyContent="center" marginTop="mediumSmall" marginBottom={isSimplified ? 'base' : 'none'}>
      <Button.Unstyled testID="sign_in" eventID="account_cta_orvo_tools" onPress={() => signIn()}>
        <Text.CtaAction fontColor="$colors-interactionPrimary">Sign In</Text.CtaAction>
      </Button.Unstyled>
    </View.Row>
  );
}
