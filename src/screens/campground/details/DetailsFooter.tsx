import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { ScaledStyleSheet, ScreenModeContext, useBottomSheet, View } from '@/components';
import { useCreateScan } from '@/screens/alerts/useCreateScan';
import { CampgroundContactActions } from '../contact/CampgroundContactActions';
import { CampgroundFooterBar } from '../footer/CampgroundFooterBar';
import { useCampgroundAdTargeting } from '../sponsors/useCampgroundAdTargeting';
import { useCampground } from './useCampground';
import type { useGamFooterState } from './useGamFooterState';

interface Props {
  isHidden: boolean;
  ad: ReturnType<typeof useGamFooterState>;
  onLayout(event: LayoutChangeEvent): void;
}

/** It stands from the start, hidden, so that its ad loads while the page does. */
export function DetailsFooter({ isHidden, ad, onLayout }: Props) {
  const campground = useCampground();
  const customTargeting = useCampgroundAdTargeting();
  const createScan = useCreateScan();
  const route = useRoute();
  const { show, dismiss } = useBottomSheet();
  const isModal = useContext(ScreenModeContext) === 'modal';
  useFocusEffect(useCallback(() => dismiss, [dismiss]));

  const contactToCamp = () =>
    show({
      content: () => (
        <CampgroundContactActions campground={campground} onCreateScan={createScan} isModal route={route} />
      ),
    });
  return (
    <View testID="campground_footer" style={[styles.footer, isHidden && styles.hidden]}>
      <CampgroundFooterBar
        location={campground}
        onLayout={onLayout}
        contactToCamp={isModal ? undefined : contactToCamp}
        gamAdConfig={{
          isGAMAdLoadFinished: ad.isGAMAdLoadFinished,
          hasGAMAdSpaceFilled: ad.hasGAMAdSpaceFilled,
          onLoadFinished: ad.onFooterGamAdLoadFinished,
          onAdSpaceFilled: ad.onFooterAdSpaceFilled,
          customTargeting,
          manualImpressionConfig: { enabled: true, adSpotIsVisible: !isHidden },
        }}
      />
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  footer: { position: 'absolute', bottom: 0, width: '100%' },
  hidden: { display: 'none' },
});
