import { Text, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { PRIVACY_POLICY, TERMS_OF_USE } from '@/services/links';

/** The label of the terms box, with links to both texts. */
export function TermsLabel() {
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
