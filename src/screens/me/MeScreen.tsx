import { useRef } from 'react';
import type { ScrollView as PlatformScrollView } from 'react-native';
import { ScrollView, View } from '@/components';
import { PlainScreen } from '@/navigation/PlainScreen';
import { YourOfflineIndicator } from '@/offline/YourOfflineIndicator';
import { selectIsOfflineEnabledForCurrentUser } from '@/store/orvo/orvoSelectors';
import { useAppSelector } from '@/store/react';
import { DevActions } from '../developer/DevActions';
import { AppVersion } from '../help/AppVersion';
import { HelpCenter } from '../help/HelpCenter';
import { MapDownloads } from '../offline/hub/MapDownloads';
import { OfflineAccess } from '../offline/hub/OfflineAccess';
import { PendingChanges } from '../offline/pending/PendingChanges';
import { DeviceStorage } from '../offline/storage/DeviceStorage';
import { AccountRows } from './AccountRows';
import { HubRoute } from './HubRoute';

/** Until the tab has tabs of its own, it shows on one page what is ready of the benefits and of the account. */
export function MeScreen() {
  const scrollRef = useRef<PlatformScrollView>(null);
  const isMember = useAppSelector(selectIsOfflineEnabledForCurrentUser);
  return (
    <PlainScreen title="Profile" hideBack>
      <View.Column flex={1}>
        <ScrollView scrollViewRef={scrollRef} bottomInset="bottom">
          <View.Column marginTop="base">
            <PendingChanges />
          </View.Column>
          {isMember && (
            <HubRoute>
              <OfflineAccess />
              <MapDownloads scrollRef={scrollRef} />
            </HubRoute>
          )}
          <View.Column marginVertical="mediumLarge" gap="mediumLarge">
            <View.Column>
              <AccountRows />
            </View.Column>
            {isMember && (
              <View.Column>
                <DeviceStorage />
              </View.Column>
            )}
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
}
