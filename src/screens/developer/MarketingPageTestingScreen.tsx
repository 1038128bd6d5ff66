/*
 * Lists a button for each shipped marketing page and then for each sample page, and opens the
 * pressed one on the Marketing route. Shipped pages travel by id, with whatever slotParams holds
 * for that id. Sample pages travel without an id: their content is loaded first and handed over
 * directly.
 */
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button, ScaledStyleSheet, ScrollView, Text, View } from '@/components';
import { marketingPages } from '@/marketing/marketingPages';
import { loadContent } from '@/marketing/service/loadContent';
import type { MarketingPage } from '@/marketing/types';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { MarketingParams } from '../marketing/routes';
import { samplePages, slotParams } from './samplePages';

const white = '$colors-baseWhite';

/**
 * A page's content can be one template or a list; wrapping and flattening handles both, so 'a'
 * prints as "a" and ['a', 'b'] as "a, b". Param values go through JSON.stringify because React
 * cannot render plain objects as text. A page without params gets no params block.
 */
function TestScreenButton({ page, onPress }: { page: MarketingPage; onPress(): void }) {
  const { id, content, params } = page;
  return (
    <Button.Primary eventID="test_marketing_screen" onPress={onPress} style={styles.page}>
      <Text.CtaButton fontColor={white}>{id}</Text.CtaButton>
      <Text.BodySmall fontColor={white}>template: {[content].flat().join(', ')}</Text.BodySmall>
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

/** Every shipped marketing page, to be opened whatever its audience, and the templates without one. */
export function MarketingPageTestingScreen() {
  const navigation = useSafeNavigation();
  // The outer name is the navigator and the inner one the screen inside it, so the params must be
  // nested to reach that screen. For a sample page this runs only once loadContent has resolved,
  // so the page opens some time after the press.
  const open = (params: MarketingParams) => navigation.navigate('Marketing', { screen: 'Marketing', params });
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView>
        <View.Column padding="base">
          {Object.values(marketingPages).map((page) => (
            <TestScreenButton
              key={page.id}
              page={page}
              onPress={() => open({ pageID: page.id, params: slotParams[page.id] })}
            />
          ))}
          <Text.BodyBold style={styles.heading}>Templates without a page</Text.BodyBold>
          {samplePages.map((page) => (
            <TestScreenButton
              key={page.id}
              page={page}
              onPress={async () => open({ pageID: undefined, content: await loadContent(page) })}
            />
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
  heading: { marginBottom: '@base' },
});
