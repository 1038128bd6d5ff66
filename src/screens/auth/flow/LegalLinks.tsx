import { Text } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { PRIVACY_POLICY, TERMS_OF_USE } from '@/services/links';

const underlined = { textDecorationLine: 'underline' } as const;

/** What signing in agrees to, with links to both texts. */
export function LegalLinks() {
  const navigation = useSafeNavigation();
  const link = (headerTitle: string, address: string) => (
    <Text.BodyXSmall
      style={underlined}
      onPress={() => navigation.navigate('MagazineView', { type: 'legal', headerTitle, link: address })}
    >
      {headerTitle}
    </Text.BodyXSmall>
  );
  return (
    <Text.BodyXSmall textAlign="center">
      {'By continuing to use The Quarvel, you agree to our '}
      {link('Terms of Use', TERMS_OF_USE)}
      {' and '}
      {link('Privacy Policy', PRIVACY_POLICY)}.
    </Text.BodyXSmall>
  );
}
