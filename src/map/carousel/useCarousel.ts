import debounce from 'lodash/debounce';
import { useEffect, useMemo, useReducer, useRef } from 'react';
import { Easing, type SharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { scaleParser } from '@/components';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { standardizedCampgroundId } from '@/utils/campgrounds';
import type { LngLat } from '../geo/types';
import type { SearchResult, SelectedResult } from '../search/types';
import { getSelectionIndex, isResultOf, NO_CARD, PENDING } from './carouselIndex';
import { carouselReducer } from './carouselReducer';
import { CAMPGROUND_CARD_HEIGHT } from './constants';
import { useCarouselMotion } from './useCarouselMotion';
import { useCarouselYAnimation } from './useCarouselYAnimation';

const SHOW = { duration: 350, easing: Easing.linear };
const HIDE = { duration: 250, easing: Easing.linear };
const OVERLAY_DEBOUNCE_MS = 200;

const toSelection = (result: SearchResult): SelectedResult => ({
  origin: 'carousel',
  id: String(standardizedCampgroundId(result)),
  coordinates: [result.longitude, result.latitude].map(Number) as LngLat,
  type: result.type,
});

interface Options {
  results: SearchResult[];
  selectedResult?: SelectedResult | null;
  onIndexChanged?(selection: SelectedResult): void;
  bottomOffset: number;
  parallelAnim?: SharedValue<number>;
  parallelAnimStartY?: number;
  cardWidth: number;
  startX: number;
}

/** Keeps the cards in step with the selection, whoever made it, and tells of selections made by a swipe. */
export function useCarousel({
  results,
  selectedResult,
  onIndexChanged,
  bottomOffset,
  parallelAnim,
  parallelAnimStartY,
  cardWidth,
  startX,
}: Options) {
  const selectionIndex = useMemo(() => getSelectionIndex(results, selectedResult), [results, selectedResult]);
  const [{ isVisible, overlayActiveIndex: overlayCentre }, dispatch] = useReducer(carouselReducer, {
    overlayActiveIndex: selectionIndex,
    isVisible: selectionIndex >= PENDING,
  });
  const handledIndex = useRef(selectionIndex);
  const { y, translation } = useCarouselYAnimation(parallelAnim, parallelAnimStartY);

  const updateCarouselVisibility = useLatestCallback((payload: boolean) =>
    dispatch({ type: 'SET_CAROUSEL_VISIBILITY', payload }),
  );

  const updateActiveIndex = useLatestCallback((index: number, isSwipe: boolean) => {
    if (index === handledIndex.current) return;
    handledIndex.current = index;
    if (!isVisible && index >= PENDING) {
      updateCarouselVisibility(true);
      y.value = withTiming(0, SHOW);
    }
    const result = results[index];
    const isNew = result && !(selectedResult && isResultOf(result, selectedResult));
    if (isSwipe && isNew) onIndexChanged?.(toSelection(result));
  });

  const updateOverlayActiveIndex = useMemo(
    () =>
      debounce(
        (payload: number) => dispatch({ type: 'UPDATE_OVERLAY_ACTIVE_INDEX', payload }),
        OVERLAY_DEBOUNCE_MS,
        { leading: true },
      ),
    [],
  );
  useEffect(() => updateOverlayActiveIndex.cancel, [updateOverlayActiveIndex]);

  const { activeIndex, overlayActiveIndex, ...motion } = useCarouselMotion({
    startIndex: selectionIndex,
    cardWidth,
    startX,
    resultCount: results.length,
    onIndexChanged: updateActiveIndex,
    onOverlayIndexChanged: updateOverlayActiveIndex,
  });

  useEffect(() => {
    if (selectedResult) {
      const isOwnSwipe = selectedResult.origin === 'carousel' && selectionIndex !== PENDING;
      if (!isOwnSwipe && activeIndex.value !== selectionIndex) {
        activeIndex.value = selectionIndex;
        overlayActiveIndex.value = selectionIndex;
      }
      // It may be on its way out.
      if (isVisible && y.value !== 0) y.value = withTiming(0, SHOW);
    } else if (activeIndex.value > PENDING) {
      y.value = withTiming(bottomOffset + scaleParser(CAMPGROUND_CARD_HEIGHT), HIDE, (isFinished) => {
        if (!isFinished) return;
        activeIndex.value = NO_CARD;
        overlayActiveIndex.value = NO_CARD;
        scheduleOnRN(updateCarouselVisibility, false);
      });
    }
  }, [
    selectedResult,
    selectionIndex,
    bottomOffset,
    isVisible,
    activeIndex,
    overlayActiveIndex,
    y,
    updateCarouselVisibility,
  ]);

  // While the cards slide out they stay as they were.
  const centre = selectedResult ? selectionIndex : handledIndex.current;
  return { isVisible, centre, overlayCentre, translation, ...motion };
}
