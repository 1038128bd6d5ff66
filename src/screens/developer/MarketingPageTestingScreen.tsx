import { SafeAreaView } from 'react-native-safe-area-context';
import { Button, ScrollView, Text, View } from '@/components';
import { ScaledStyleSheet } from '@/components/theme';
import { marketingPages } from '@/marketing/marketingPages';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';

interface ShippedPage {
  content?: string | string[];
  params?: Record<string, unknown>;
}

const white = '$colors-baseWhite';

function TestScreenButton({ pageID }: { pageID: string }) {
  const navigation = useSafeNavigation();
  const { content, params } = marketingPages[pageID] as ShippedPage;
  const open = () => navigation.navigate('Marketing', { screen: 'Marketing', params: { pageID } });
  return (
    <Button.Primary eventID="test_marketing_screen" onPress={open} style={styles.page}>
      <Text.CtaButton fontColor={white}>{pageID}</Text.CtaButton>
      <Text.BodySmall fontColor={white}>template: {content}</Text.BodySmall>
      {params && (
        <>
          <Text.BodySmallBold fontColor={white} style={styles.underlined}>
            fallback params:
          </Text.BodySmallBold>
          {Object.entries(params).map(([name, value]) => (
            <Text.BodySmall key={name} fontColor={white}>
              {name}: {JSON.stringify(value)}
            </Text.BodySmall>
          ))}
        </>
      )}
    </Button.Primary>
  );
}

/** Every shipped marketing page, to be opened whatever its audience. */
export function MarketingPageTestingScreen() {
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView>
        <View.Column padding="base">
          {Object.keys(marketingPages).map((pageID) => (
            <TestScreenButton key={pageID} pageID={pageID} />
          ))}
        </View.Column>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = ScaledStyleSheet.create({
  screen: { flex: 1 },
  page: { marginBottom: '@base', alignItems: 'flex-start', width: '100%' },
  underlined: { textDecorationLine: 'underline' },
});
