import { memo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { SearchResult, SelectedResult } from '../search/types';
import { CarouselCard } from './CarouselCard';
import { CarouselRow, CENTRE_SLOT } from './CarouselRow';
import { useCarousel } from './useCarousel';
import { useCarouselCardWidth, useIsSingleCardCarousel } from './useCarouselCardWidth';
import { usePanMapSearchIconToView } from './usePanMapSearchIconToView';
import { useSelectedResult } from './useSelectedResult';

export interface ResultsCarouselProps {
  results: SearchResult[];
  selectedResult?: SelectedResult | null;
  /** Called with the selection that a swipe makes. */
  onIndexChanged?(selection: SelectedResult): void;
  /** From the bottom of the map to the cards. */
  bottomOffset: number;
  /** The part of the map below its top edge in which no pin can be seen. */
  topOffset: number;
  viewportHeight: number;
  /** Top of a sheet that takes the cards along as it rises, and the height of its lowest stand. */
  parallelAnim?: SharedValue<number>;
  parallelAnimStartY?: number;
}

/** The card stays while it slides out. */
function useShownResult(results: SearchResult[], selectedResult?: SelectedResult | null) {
  const result = useSelectedResult(results, selectedResult);
  const last = useRef(result);
  if (selectedResult) last.current = result;
  return last.current;
}

/** The card of the selected place over the bottom edge of a map, on some maps with its neighbours to swipe to. */
export const ResultsCarousel = memo(function ResultsCarousel({
  topOffset,
  viewportHeight,
  ...options
}: ResultsCarouselProps) {
  const { results, selectedResult, bottomOffset } = options;
  const isSingle = useIsSingleCardCarousel();
  const { cardWidth, cardPreview } = useCarouselCardWidth(isSingle);
  const startX = cardPreview - CENTRE_SLOT * cardWidth;
  const { isVisible, centre, overlayCentre, translation, swipe, list, overlay } = useCarousel({
    ...options,
    cardWidth,
    startX,
  });
  const shownResult = useShownResult(results, selectedResult);
  usePanMapSearchIconToView(topOffset, bottomOffset, viewportHeight, selectedResult);

  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: translation.value }] }));
  if (!isVisible) return null;
  const row = { results, cardWidth, startX };
  return (
    <Animated.View style={[styles.carousel, isSingle && styles.single, { bottom: bottomOffset }, slide]}>
      {isSingle ? (
        <CarouselCard
          result={shownResult}
          index={0}
          translationX={list.x}
          startX={startX}
          cardWidth={cardWidth}
          singleCardMode
        />
      ) : (
        <GestureDetector gesture={swipe}>
          <Animated.View style={!results[centre] && styles.empty}>
            <CarouselRow {...row} centre={centre} motion={list} />
            <CarouselRow {...row} centre={overlayCentre} motion={overlay} isOverlay />
          </Animated.View>
        </GestureDetector>
      )}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  carousel: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
  /** The map below takes the touches. */
  empty: { pointerEvents: 'box-none' },
  single: { alignItems: 'center' },
});
