import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { ScaledStyleSheet, scaleParser, useInsets, useIsLow, View } from '@/components';
import { useSearchNavOnSelect } from '@/map/autocomplete';
import { MapLayerButton, SearchAreaButton } from '@/map/controls';
import { RecenterButton } from '@/map/view';
import { NAV_SHADOW } from '@/navigation/constants';
import { useAppSelector } from '@/store/react';
import { selectIsDisplayedTripCurrentUsers } from '../state/displayedTrip';
import { selectTripUI } from '../state/tripUISelectors';
import { FuelNotice } from './FuelNotice';
import { StopButtons } from './StopButtons';
import { useSlide } from './useSlide';

/** Room for the search field. */
const LOWERED = scaleParser('40@vs') + scaleParser('8@vs');

/** The buttons over the trip's map. */
export function TripButtons() {
  const { header } = useInsets();
  const isOwner = useAppSelector(selectIsDisplayedTripCurrentUsers);
  const isSearchMode = useAppSelector(selectTripUI)?.isSearchMode;
  const searchPlace = useSearchNavOnSelect();
  const isLow = useIsLow();
  const y = useSlide(isSearchMode ? LOWERED : 0, 0);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: y.get() }] }));
  return (
    <View pointerEvents="box-none" style={[styles.row, { top: header }]}>
      {isOwner && <StopButtons />}
      {isSearchMode && <SearchAreaButton containerStyle={styles.searchArea} />}
      <FuelNotice />
      <Animated.View style={[styles.right, isLow && styles.sideBySide, slide]}>
        <View style={styles.square}>
          <MapLayerButton showBadge />
        </View>
        <View style={styles.square}>
          <RecenterButton onSearchSelected={searchPlace} />
        </View>
      </Animated.View>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0 },
  right: { position: 'absolute', top: '@mediumSmall', right: '@medium', gap: '@mediumSmall' },
  sideBySide: { flexDirection: 'row' },
  square: {
    width: '40@vs',
    height: '40@vs',
    borderRadius: '@borderRadiusSmall',
    backgroundColor: '$colors-baseWhite',
    ...NAV_SHADOW,
  },
  searchArea: { marginTop: LOWERED },
});
