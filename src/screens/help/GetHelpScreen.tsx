/*
 * Puts the help rows, the version and the developer actions on one scrolling page.
 */
import { ScrollView, useInsetsPadding, View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { DevActions } from '../developer/DevActions';
import { AppVersion } from './AppVersion';
import { HelpCenter } from './HelpCenter';

export function GetHelpScreen() {
  useAnimatedHeader({ leftBack: true, title: 'Get help', labelStyle: 'title' });
  const { header } = useInsetsPadding();
  // `flexGrow` lets the content fill a tall screen, which gives `space-between` room to spread the
  // blocks, and it can still grow and scroll. The header's inset keeps the first row clear of the
  // header.
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <View.Column
        flex={1}
        justifyContent="space-between"
        backgroundColor="$colors-baseWhite"
        style={{ paddingTop: header }}
      >
        <View.Column marginTop="mediumLarge">
          <HelpCenter />
        </View.Column>
        <View.Row justifyContent="center" marginTop="mediumLarge" marginBottom="large">
          <AppVersion />
        </View.Row>
        <DevActions />
      </View.Column>
    </ScrollView>
  );
}
