import { ScrollView, View } from '@/components';
import { DevActions } from '../developer/DevActions';
import { AppVersion } from '../help/AppVersion';
import { HelpCenter } from '../help/HelpCenter';
import { PlainScreen } from '../PlainScreen';

/** Until profiles are here, the tab shows the help that stands at the foot of the account page. */
export const MeScreen = () => (
  <PlainScreen title="Profile" hideBack>
    <View.Column flex={1}>
      <ScrollView bottomInset="bottom">
        <View.Column marginVertical="mediumLarge">
          <HelpCenter />
        </View.Column>
        <AppVersion />
        <DevActions />
      </ScrollView>
    </View.Column>
  </PlainScreen>
);
