import { useEffect, useState } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import {
  EventedTouchableOpacity,
  Icon,
  type IconKey,
  outOfReach,
  ScaledStyleSheet,
  scaleParser,
  standardsParser,
  useIsLow,
  View,
} from '@/components';
import { useDisplayedMapKey } from '@/map/contexts/SearchMapContext';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { NAV_SHADOW } from '@/navigation/constants';
import { useAppSelector, useAppStore } from '@/store/react';
import { getFuelStationsForTrip } from '../commands/getFuelStationsForTrip';
import { getStopBounds } from '../map/getStopBounds';
import { selectWaypointsForDisplayedTrip } from '../state/displayedTrip';
import { selectTripActiveMode } from '../state/tripUISelectors';
import type { TripMode } from '../state/tripUISlice';
import { updateTripUI } from '../state/updateTripUI';

const FIRST_SHOW_MS = 500;
const STAGGER_MS = 100;
const HIDE = { duration: 250, easing: Easing.linear };

/** Just beyond the left edge. */
const HIDDEN_X = -(scaleParser('40@vs') + standardsParser('medium'));

const buttons: { mode: TripMode; icon: IconKey; label: string }[] = [
  { mode: 'addStop', icon: 'searchToAdd', label: 'Add a Stop' },
  { mode: 'customStop', icon: 'addWaypoint', label: 'Add Custom Stop' },
  { mode: 'addFuel', icon: 'addFuel', label: 'Add Fuel Stop' },
];

interface StopButtonProps {
  button: (typeof buttons)[number];
  index: number;
  isShown: boolean;
  isLow: boolean;
}

function StopButton({ button: { mode, icon, label }, index, isShown, isLow }: StopButtonProps) {
  const { dispatch, getState } = useAppStore();
  const mapKey = useDisplayedMapKey();
  // Side by side the later ones have a longer way.
  const hiddenX = HIDDEN_X * (isLow ? index + 1 : 1);
  const x = useSharedValue(hiddenX);
  useEffect(() => {
    x.set(isShown ? withDelay(index * STAGGER_MS, withSpring(0)) : withTiming(hiddenX, HIDE));
  }, [x, isShown, index, hiddenX]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }));
  const start = () => {
    if (mode === 'addFuel') {
      void dispatch(getFuelStationsForTrip());
      // The map may still be at the area of an earlier search.
      const searchBounds = getStopBounds(selectWaypointsForDisplayedTrip(getState()));
      dispatch(updateAppliedSearch({ searchBounds }, mapKey));
    }
    dispatch(updateTripUI({ activeMode: mode }));
  };
  return (
    <Animated.View style={slide}>
      <EventedTouchableOpacity
        id={mode}
        testID={mode}
        eventID="trip_search"
        accessibilityLabel={label}
        onPress={start}
        style={styles.button}
      >
        <Icon icon={icon} size="mediumLarge" />
      </EventedTouchableOpacity>
    </Animated.View>
  );
}

/** The three ways to add a stop. */
export function StopButtons() {
  const isSummary = useAppSelector(selectTripActiveMode) === 'summary';
  const [mayShow, setMayShow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setMayShow(true), FIRST_SHOW_MS);
    return () => clearTimeout(timer);
  }, []);
  const isShown = mayShow && isSummary;
  const isLow = useIsLow();
  return (
    <View style={[styles.column, isLow && styles.sideBySide]} {...(!isShown && outOfReach)}>
      {buttons.map((button, index) => (
        <StopButton key={button.mode} button={button} index={index} isShown={isShown} isLow={isLow} />
      ))}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  column: { position: 'absolute', top: '@mediumSmall', left: '@medium', gap: '@mediumSmall' },
  sideBySide: { flexDirection: 'row' },
  button: {
    width: '40@vs',
    height: '40@vs',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '20@vs',
    backgroundColor: '$colors-baseWhite',
    ...NAV_SHADOW,
  },
});
