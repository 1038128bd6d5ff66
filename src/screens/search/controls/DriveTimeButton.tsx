import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ScaledStyleSheet, useBottomSheet, useOfflineNotice, View } from '@/components';
import { hasDriveTime } from '@/map/driveTime/driveTimeValue';
import { useDriveTimeFilter } from '@/map/driveTime/useDriveTimeState';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { driveTimeMapButtonClickEvent } from '@/services/analytics/eventNames';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';
import { DriveTimeDrawerContent } from '../drawers/DriveTimeDrawerContent';
import { OrvoFilterButton } from './OrvoFilterButton';

// A link opens the app on this screen: the map comes first.
const LINK_DELAY_MS = 1000;

interface SearchParams {
  showDriveTimeDrawer?: boolean;
  initialShowDriveTimeDrawer?: boolean;
}

function useOpenDrawer(isActive: boolean) {
  const navigation = useSafeNavigation();
  const isOffline = useAppSelector(selectIsOffline);
  const { showOfflineNotice } = useOfflineNotice();
  const { show, dismiss } = useBottomSheet();
  return () => {
    if (isOffline && !isActive) showOfflineNotice(true);
    else {
      AnalyticsService.event(driveTimeMapButtonClickEvent, {
        buttonName: 'Drive Time Map Button',
        pageName: 'Search',
        driveTimeButtonState: isActive ? 'Enabled' : 'Disabled',
      });
      show({
        content: (contentHeight, onContentLayout) => (
          <DriveTimeDrawerContent
            contentHeight={contentHeight}
            onContentLayout={onContentLayout}
            dismiss={dismiss}
          />
        ),
        contentContainsScrollView: true,
        handle: true,
        backdrop: true,
      });
    }
    navigation.setParams({ showDriveTimeDrawer: undefined, initialShowDriveTimeDrawer: undefined });
  };
}

/** Opens the drive-time drawer; so do the route parameters that links and other screens send. */
export function DriveTimeButton() {
  const { showDriveTimeDrawer, initialShowDriveTimeDrawer } = (useRoute().params ?? {}) as SearchParams;
  const isActive = hasDriveTime(useDriveTimeFilter());
  const openDrawer = useOpenDrawer(isActive);
  const latestOpenDrawer = useRef(openDrawer);
  useEffect(() => {
    latestOpenDrawer.current = openDrawer;
  });

  useEffect(() => {
    if (showDriveTimeDrawer) latestOpenDrawer.current();
  }, [showDriveTimeDrawer]);
  useEffect(() => {
    if (initialShowDriveTimeDrawer) setTimeout(() => latestOpenDrawer.current(), LINK_DELAY_MS);
  }, [initialShowDriveTimeDrawer]);

  return (
    <View style={styles.place}>
      <OrvoFilterButton variant="driveTime" hasFiltersSelected={isActive} onPressOrvo={openDrawer} />
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  place: { position: 'absolute', top: '16@vs', right: '@mediumLarge' },
});
