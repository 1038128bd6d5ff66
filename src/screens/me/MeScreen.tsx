import { ScrollView, View } from '@/components';
import { PlainScreen } from '@/navigation/PlainScreen';
import { YourOfflineIndicator } from '@/offline/YourOfflineIndicator';
import { DevActions } from '../developer/DevActions';
import { AppVersion } from '../help/AppVersion';
import { HelpCenter } from '../help/HelpCenter';
import { AccountRows } from './AccountRows';

/** Until profiles are here, the tab shows the account and the help of its settings page. */
export const MeScreen = () => (
  <PlainScreen title="Profile" hideBack>
    <View.Column flex={1}>
      <ScrollView bottomInset="bottom">
        <View.Column marginVertical="mediumLarge" gap="mediumLarge">
          <View.Column>
            <AccountRows />
          </View.Column>
          <View.Column>
            <HelpCenter />
          </View.Column>
        </View.Column>
        <AppVersion />
        <DevActions />
      </ScrollView>
      <YourOfflineIndicator />
    </View.Column>
  </PlainScreen>
);
