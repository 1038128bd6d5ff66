import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { outOfReach, ScaledStyleSheet, scaleParser, useInsets, View } from '@/components';
import { NAV_SHADOW } from '@/navigation/constants';
import { useAppSelector } from '@/store/react';
import { selectDisplayedTrip } from '../../state/displayedTrip';
import { selectTripUI } from '../../state/tripUISelectors';
import { useSlide } from '../useSlide';
import { TripModeNavBar } from './TripModeNavBar';
import { TripSearchField } from './TripSearchField';
import { TripSummaryNavBar } from './TripSummaryNavBar';

const FIELD_HEIGHT = scaleParser('40@vs') + scaleParser('8@vs');

interface Props {
  setShowCustomStopInfoPrompt: (show: boolean) => void;
  setIsShowingOptionsMenu: () => void;
}

/** The trip's name, or the mode that it is in, and below them the search field of the modes that have one. */
export function TripHeader({ setShowCustomStopInfoPrompt, setIsShowingOptionsMenu }: Props) {
  const { activeMode, isSearchMode } = useAppSelector(selectTripUI) ?? {};
  const tripName = useAppSelector(selectDisplayedTrip)?.name;
  const { width } = useSafeAreaFrame();
  const { header } = useInsets();
  const isSummary = (activeMode ?? 'summary') === 'summary';

  const stripX = useSlide(isSummary ? 0 : -width, 0);
  const stripStyle = useAnimatedStyle(() => ({ transform: [{ translateX: stripX.get() }] }));
  const fieldY = useSlide(isSearchMode ? 0 : -FIELD_HEIGHT, -FIELD_HEIGHT);
  const fieldStyle = useAnimatedStyle(() => ({ transform: [{ translateY: fieldY.get() }] }));
  return (
    <>
      <Animated.View style={[styles.field, { top: header }, fieldStyle]} {...(!isSearchMode && outOfReach)}>
        <TripSearchField activeMode={activeMode} />
      </Animated.View>
      <Animated.View style={[styles.strip, !isSearchMode && styles.edge, { width: 2 * width }, stripStyle]}>
        <View style={{ width }} {...(!isSummary && outOfReach)}>
          <TripSummaryNavBar tripName={tripName} setIsShowingOptionsMenu={setIsShowingOptionsMenu} />
        </View>
        <View style={{ width }} {...(isSummary && outOfReach)}>
          <TripModeNavBar activeMode={activeMode} setShowCustomStopInfoPrompt={setShowCustomStopInfoPrompt} />
        </View>
      </Animated.View>
    </>
  );
}

const styles = ScaledStyleSheet.create({
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    flexDirection: 'row',
    backgroundColor: '$colors-baseWhite',
    elevation: 3,
  },
  edge: { ...NAV_SHADOW, elevation: 3 },
  field: {
    position: 'absolute',
    left: 0,
    right: 0,
    paddingHorizontal: '@medium',
    paddingBottom: '@base',
    backgroundColor: '$colors-baseWhite',
    ...NAV_SHADOW,
  },
});
