/*
 * Shows a toast over the trip's map once `useRouteChangeToast` reports a changed route, with a
 * link to the screen that rebuilds the stops. The toast lies in an absolute layer placed by
 * `bottomOffset`, which slides up while a card is shown so that the two do not overlap.
 */
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { readableColumn, ScaledStyleSheet, scaleParser, Text, View } from '@/components';
import { CAMPGROUND_CARD_HEIGHT } from '@/map/carousel';
import { useAppliedSearch } from '@/map/contexts/SearchMapContext';
import { Toast, type ToastConfig } from '@/navigation/toast/Toast';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppSelector } from '@/store/react';
import { selectTripUI } from '../state/tripUISelectors';
import { useSlide } from '../summary/useSlide';
import { useRouteChangeToast } from './useRouteChangeToast';

function ToastContent() {
  const navigation = useSafeNavigation();
  return (
    <View.Column gap="small">
      <Text.BodySmall textAlign="left">Your route has changed.</Text.BodySmall>
      <Text.BodySmallSemiBold
        textAlign="left"
        fontColor="$colors-interactionPrimary"
        eventID="new_recommendations"
        onPress={() => navigation.navigate('NativeStack', { screen: 'TripRebuildStops' })}
      >
        Get New Recommendations
      </Text.BodySmallSemiBold>
    </View.Column>
  );
}

/**
 * Created once outside the component, so it stays the same object between renders. Its own offset
 * is 0 because the layer around the toast already sets the distance from the bottom.
 */
const config: ToastConfig = {
  id: 'recalculate',
  backgroundColor: '$colors-baseWhite',
  bottomOffset: 0,
  renderToast: () => <ToastContent />,
};

/**
 * In search mode the card belongs to the selection of the applied search, otherwise to a selected
 * stop or station.
 */
function useIsCardShown() {
  const ui = useAppSelector(selectTripUI);
  const { selectedResult } = useAppliedSearch();
  if (ui?.isSearchMode) return Boolean(selectedResult);
  return Boolean(ui?.selectedWaypointCarouselResult || ui?.selectedFuelStationCarouselResult);
}

/** Offers new recommended stops after the route has changed. */
export function RecalculateRouteToast({ bottomOffset }: { bottomOffset: number }) {
  const { isShowingToast, hide } = useRouteChangeToast();
  // Negative values move the layer up, here by the height of one card.
  const y = useSlide(useIsCardShown() ? -scaleParser(CAMPGROUND_CARD_HEIGHT) : 0);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: y.get() }] }));
  // An offset of 0 means that the sheet's header is not measured yet, so the toast waits instead
  // of lying at the bottom edge. The return comes after the hooks because they must run in each
  // render.
  if (!isShowingToast || bottomOffset <= 0) return null;
  return (
    <Animated.View style={[styles.layer, { bottom: bottomOffset }, slide]}>
      <View pointerEvents="box-none" style={readableColumn}>
        <Toast index={0} config={config} removeToast={hide} />
      </View>
    </Animated.View>
  );
}

const styles = ScaledStyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
});
