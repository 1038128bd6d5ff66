/*
 * Slides a Continue bar in at the bottom while the trip is in customStop mode. A press turns the
 * spot under the pin's tip into coordinates and opens AddCustomStop with them. The map comes from
 * a context, the tip from usePinTip and the mode from the store.
 */
import { useContext, useState } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { LoadingOverlay, outOfReach, ScaledStyleSheet, useComponentDimensions } from '@/components';
import { BottomAction } from '@/components/form/BottomAction';
import { MapContext } from '@/map/contexts/MapContext';
import { usePinTip } from '@/map/controls/CustomStopPin';
import { getPositionUnder } from '@/map/view/getPositionUnder';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppSelector, useAppStore } from '@/store/react';
import { navigateNext } from '@/utils/navigateNext';
import { selectTripActiveMode } from '../state/tripUISelectors';
import { useSlide } from '../summary/useSlide';

/** Far enough below the screen until the height is known. */
const UNKNOWN_HEIGHT = 500;

/** Goes on with the point under the pin. */
export function CustomStopFooter() {
  const navigation = useSafeNavigation();
  const { getState } = useAppStore();
  const { map } = useContext(MapContext);
  const tip = usePinTip();
  const isShown = useAppSelector(selectTripActiveMode) === 'customStop';
  const [isLoading, setIsLoading] = useState(false);
  const [{ height }, onLayout] = useComponentDimensions();
  // An offset of 0 shows the bar, and its own height puts it just below the edge. Until that
  // height is known, 500 stands in: a hidden bar that measures 80 moves its target from 500 to 80.
  const y = useSlide(isShown ? 0 : height || UNKNOWN_HEIGHT, UNKNOWN_HEIGHT);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: y.get() }] }));

  const goOn = async () => {
    setIsLoading(true);
    const position = await getPositionUnder(map?.current, tip);
    // Comes before the check below, so the overlay also goes away when no position was found.
    setIsLoading(false);
    if (!position) return;
    // The position has longitude first, as map coordinates do; the route parameters are named, so
    // the order ends here.
    const [longitude, latitude] = position;
    // The mode is read from the store again, because isShown still has the value of the render in
    // which the button was pressed.
    navigateNext(() => {
      // The user may have gone back meanwhile.
      if (navigation.isFocused() && selectTripActiveMode(getState()) === 'customStop')
        navigation.navigate('NativeStack', { screen: 'AddCustomStop', params: { latitude, longitude } });
    });
  };
  return (
    <>
      <Animated.View style={[styles.footer, slide]} {...(!isShown && outOfReach)}>
        <BottomAction
          screenID="trip_custom_stop"
          text="Continue"
          action={goOn}
          onLayout={onLayout}
          viewStyles={styles.bar}
        />
      </Animated.View>
      <LoadingOverlay isLoading={isLoading} />
    </>
  );
}

const styles = ScaledStyleSheet.create({
  footer: { position: 'absolute', bottom: 0, width: '100%' },
  bar: { position: 'relative' },
});
