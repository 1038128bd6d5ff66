/*
 * Lays two rows of the same results over each other within one swipe gesture. `useCarousel`
 * supplies the gesture, the centre of each row and their motion; the outer view takes the vertical
 * slide, the rows the sideways one. Nothing is drawn while `isVisible` is false.
 */
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { CarouselRow, CENTRE_SLOT } from './CarouselRow';
import type { CarouselProps } from './ResultsCarousel';
import { useCarousel } from './useCarousel';
import { useCarouselCardWidth } from './useCarouselCardWidth';

/** The card of the selected place with its neighbours. A swipe selects the next one. */
export function SwipeCarousel(props: CarouselProps) {
  const { results, bottomOffset } = props;
  const { cardWidth, cardPreview } = useCarouselCardWidth();
  // Shifts the rows left by the slots before the centre one and leaves `cardPreview` free. In a
  // phone's frame of 375 with a preview of 16, the card is 343 wide and 16 remain on either side.
  const startX = cardPreview - CENTRE_SLOT * cardWidth;
  const { isVisible, centre, overlayCentre, slide, swipe, list, overlay } = useCarousel({
    ...props,
    cardWidth,
    startX,
  });
  if (!isVisible) return null;
  const row = { results, cardWidth, startX };
  return (
    <Animated.View style={[styles.carousel, { bottom: bottomOffset }, slide]}>
      <GestureDetector gesture={swipe}>
        <Animated.View style={!results[centre] && styles.empty}>
          <CarouselRow {...row} centre={centre} motion={list} />
          <CarouselRow {...row} centre={overlayCentre} motion={overlay} isOverlay />
        </Animated.View>
      </GestureDetector>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  carousel: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
  /** The map below takes the touches. */
  empty: { pointerEvents: 'box-none' },
});
