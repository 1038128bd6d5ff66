/*
 * Turns the selection into an index and writes it to the motion's shared values, whose changes
 * come back through `updateActiveIndex`. A swipe goes the other way: the motion reports the new
 * index, and the place found there is passed to `onIndexChanged` as a selection. The cards become
 * visible from PENDING upwards and are hidden again only after the slide out has ended.
 */
import debounce from 'lodash/debounce';
import { useEffect, useMemo, useReducer, useRef } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import type { ListedPlace } from '../search/listedPlace';
import type { SelectedResult } from '../search/types';
import { getSelectionIndex, NO_CARD, PENDING } from './carouselIndex';
import type { CarouselProps } from './ResultsCarousel';
import { useCarouselMotion } from './useCarouselMotion';
import { useCarouselSlide } from './useCarouselSlide';

interface CarouselState {
  /** The card at the centre of the upper row, which takes the place of the other while that is dealt anew. */
  overlayActiveIndex: number;
  isVisible: boolean;
}

type CarouselAction =
  | { type: 'UPDATE_OVERLAY_ACTIVE_INDEX'; payload: number }
  | { type: 'SET_CAROUSEL_VISIBILITY'; payload: boolean };

function carouselReducer(state: CarouselState, action: CarouselAction): CarouselState {
  switch (action.type) {
    case 'UPDATE_OVERLAY_ACTIVE_INDEX':
      return { ...state, overlayActiveIndex: action.payload };
    case 'SET_CAROUSEL_VISIBILITY':
      return { ...state, isVisible: action.payload };
    default:
      return state;
  }
}

const OVERLAY_DEBOUNCE_MS = 200;

const toSelection = ({ locationId: id, type, longitude, latitude }: ListedPlace): SelectedResult => ({
  origin: 'carousel',
  id,
  coordinates: longitude === undefined || latitude === undefined ? undefined : [longitude, latitude],
  type,
});

interface Options extends CarouselProps {
  cardWidth: number;
  /** Where the rows rest. */
  startX: number;
}

/** Keeps the cards in step with the selection, whoever made it, and tells of selections made by a swipe. */
export function useCarousel({
  results,
  selectedResult,
  onIndexChanged,
  cardWidth,
  startX,
  ...place
}: Options) {
  const selectionIndex = useMemo(() => getSelectionIndex(results, selectedResult), [results, selectedResult]);
  const [{ isVisible, overlayActiveIndex: overlayCentre }, dispatch] = useReducer(carouselReducer, {
    overlayActiveIndex: selectionIndex,
    isVisible: selectionIndex >= PENDING,
  });
  // The last index dealt with. A swipe is reported twice, first directly with `isSwipe` true, then
  // by the reaction to `activeIndex` with false; the second report finds its index here and is
  // dropped.
  const handledIndex = useRef(selectionIndex);
  const { slideIn, slideOut, style: slide } = useCarouselSlide(place);

  const updateActiveIndex = useLatestCallback((index: number, isSwipe: boolean) => {
    if (index === handledIndex.current) return;
    handledIndex.current = index;
    if (!isVisible && index >= PENDING) {
      dispatch({ type: 'SET_CAROUSEL_VISIBILITY', payload: true });
      slideIn();
    }
    const result = results[index];
    // At -1 or -2 there is no result to tell of, and a place that is already selected is not
    // reported again.
    if (isSwipe && result && result.locationId !== selectedResult?.id) onIndexChanged?.(toSelection(result));
  });

  // Created once, since the timer lives in the function. The first index goes through at once;
  // later ones wait until the calls pause for 200 ms, and then the last one counts.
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
    // The reaction to `activeIndex` reports this change with `isSwipe` false, so `onIndexChanged`
    // is not called for it.
    const centreOn = (index: number) => {
      activeIndex.value = index;
      overlayActiveIndex.value = index;
    };
    if (selectedResult) {
      // After a swipe the motion has the index already and may even be further on: if the user
      // swipes from 1 to 2 and on to 3 before selection 2 arrives, centring would pull the cards
      // back to 2.
      const isOwnSwipe = selectedResult.origin === 'carousel' && selectionIndex !== PENDING;
      if (!isOwnSwipe && activeIndex.value !== selectionIndex) centreOn(selectionIndex);
      // It may be on its way out.
      if (isVisible) slideIn();
    } else if (activeIndex.value > PENDING) {
      // A new selection breaks the slide off, and then this callback does not run. Going back to
      // NO_CARD lets a later choice of the same place count as a change.
      slideOut(() => {
        centreOn(NO_CARD);
        dispatch({ type: 'SET_CAROUSEL_VISIBILITY', payload: false });
      });
    }
  }, [selectedResult, selectionIndex, isVisible, activeIndex, overlayActiveIndex, slideIn, slideOut]);

  // While the cards slide out they stay as they were.
  const centre = selectedResult ? selectionIndex : handledIndex.current;
  return { isVisible, centre, overlayCentre, slide, ...motion };
}
