import { ScaledStyleSheet, View } from '@/components';
import { useSearchNavOnSelect } from '@/map/autocomplete';
import { MapLayerButton } from '@/map/controls';
import { RecenterButton } from '@/map/view';
import { NAV_SHADOW } from '@/navigation/constants';
import { selectIsOfflineMode } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';
import { isAndroid } from '@/utils/platform';

/** The buttons in the bottom corners of the map. */
export function SearchBottomNav({ hideBottomNav }: { hideBottomNav: boolean }) {
  const isOfflineMode = useAppSelector(selectIsOfflineMode);
  const searchPlace = useSearchNavOnSelect({ addRecent: false });
  const place = [styles.square, isOfflineMode && styles.aboveOfflineBar];
  return (
    <>
      <View style={[place, styles.left, !hideBottomNav && styles.shadow]}>
        <RecenterButton onSearchSelected={searchPlace} />
      </View>
      <View style={[place, styles.right, styles.shadow, isAndroid && hideBottomNav && styles.flat]}>
        <MapLayerButton showBadge />
      </View>
    </>
  );
}

const styles = ScaledStyleSheet.create({
  square: {
    position: 'absolute',
    bottom: '48@vs',
    width: '36@vs',
    height: '36@vs',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '@borderRadiusSmall',
    backgroundColor: '$colors-baseWhite',
  },
  aboveOfflineBar: { bottom: '64@vs' },
  left: { left: '@medium' },
  right: { right: '@medium' },
  shadow: NAV_SHADOW,
  flat: { elevation: 0 },
});
