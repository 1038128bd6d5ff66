import { Text } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { PRIVACY_POLICY, TERMS_OF_USE } from '@/services/links';

/** What signing in agrees to, with links to both texts. */
export function LegalLinks() {
  const navigation = useSafeNavigation();
  const link = (testID: string, headerTitle: string, address: string) => (
    <Text.BodyXSmall
      testID={testID}
      fontColor="$colors-interactionPrimary"
      style={{ textDecorationLine: 'underline' }}
      onPress={() => navigation.navigate('MagazineView', { type: 'legal', headerTitle, link: address })}
    >
      {headerTitle}
    </Text.BodyXSmall>
  );
  return (
    <Text.BodyXSmall textAlign="center">
      {'By continuing to use The Quarvel, you agree to our '}
      {link('terms_of_service', 'Terms of Use', TERMS_OF_USE)}
      {' and '}
      {link('privacy_policy', 'Privacy Policy', PRIVACY_POLICY)}.
    </Text.BodyXSmall>
  );
}
