import { useRef } from 'react';
import { Text, useGuardedCallback, View } from '@/components';
import type { Bounds } from '@/map/geo/types';
import { inMeTabs } from '@/navigation/mePages';
import { NavigationService } from '@/navigation/NavigationService';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useToast } from '@/navigation/toast/ToastProvider';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useMapPacks } from '@/offline/maps/useMapPacks';
import { selectHasCellular, selectHasWifi } from '@/store/network/networkSelectors';
import { selectCanDownloadOverCellular } from '@/store/orvo/orvoSelectors';
import { useAppStore } from '@/store/react';
import type { RootState } from '@/store/types';
import { navigateNext } from '@/utils/navigateNext';

const outOfBoundsPrompt = showPrompt({
  title: 'Area out of Bounds',
  description: 'Map downloads are limited to the U.S. and U.S. territories',
  leftButtonConfig: { label: 'Okay' },
  rightButtonConfig: { label: 'Cancel' },
});

const openMyMaps = () =>
  NavigationService.navigate(
    'Root',
    inMeTabs({ screen: 'OrvoBenefits', params: { scrollTo: 'mapDownloads' } }),
  );

const renderToast = () => (
  <View.Row flex={1} justifyContent="space-between">
    <Text.BodySmall>Download in Progress.</Text.BodySmall>
    <Text.BodySmallSemiBold fontColor="$colors-interactionPrimary" onPress={openMyMaps}>
      View My Maps
    </Text.BodySmallSemiBold>
  </View.Row>
);

const mayDownload = (state: RootState) =>
  selectCanDownloadOverCellular(state) || !selectHasCellular(state) || selectHasWifi(state);

/** Names the area, closes the screen and begins the download. */
export function useDownloadArea() {
  const { dispatch, getState } = useAppStore();
  const navigation = useSafeNavigation();
  const { queueToast } = useToast();
  const { createPack } = useMapPacks();
  const isNaming = useRef(false);

  return useGuardedCallback(
    async (bounds: Bounds) => {
      if (isNaming.current) return;
      isNaming.current = true;
      // With the outlines of all states: large.
      const { findRegionStringByBounds } = await import('@/offline/maps/findRegionStringByBounds').finally(
        () => {
          isNaming.current = false;
        },
      );
      // Whoever left meanwhile wants no download.
      if (!navigation.isFocused()) return;
      const name = findRegionStringByBounds(bounds);
      if (!name || name === 'Unnamed') return void dispatch(outOfBoundsPrompt);
      navigation.goBack();
      // A change of screens clears the toasts.
      navigateNext(() => queueToast({ backgroundColor: '$colors-baseWhite', renderToast }, 'xLarge'));
      if (mayDownload(getState())) return void createPack({ bounds, name, forceOverride: false });
      dispatch(
        showPrompt({
          title: 'Cellular Download Disabled',
          description: 'You are currently on a cellular connection. Download this map anyways?',
          leftButtonConfig: { label: 'Cancel' },
          rightButtonConfig: {
            label: 'Download',
            action: () => void createPack({ bounds, name, forceOverride: true }),
          },
        }),
      );
    },
    [dispatch, getState, navigation, queueToast, createPack],
  );
}
