import { ScrollView, View } from '@/components';
import { HelpCenter } from '../../help/HelpCenter';
import { PendingChanges } from '../../offline/pending/PendingChanges';
import { DeviceStorage } from '../../offline/storage/DeviceStorage';
import { AccountSettings } from './AccountSettings';
import { MiscSection } from './MiscSection';

/** What concerns the account and this device. */
export const ProfileAccount = () => (
  <ScrollView bottomInset="bottom">
    <View.Column backgroundColor="$colors-baseWhite" paddingTop="mediumLarge">
      <PendingChanges />
      <AccountSettings />
      <View.Column marginBottom="xLarge">
        <DeviceStorage />
      </View.Column>
      <View.Column marginBottom="xLarge">
        <HelpCenter deleteAccount />
      </View.Column>
      <MiscSection />
    </View.Column>
  </ScrollView>
);
