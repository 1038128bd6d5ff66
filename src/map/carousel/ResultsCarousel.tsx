import { memo } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import type { ListedPlace } from '../search/listedPlace';
import type { SelectedResult } from '../search/types';
import { SelectedCard } from './SelectedCard';
import { SwipeCarousel } from './SwipeCarousel';
import { useIsSingleCardCarousel } from './useCarouselCardWidth';
import { usePanMapSearchIconToView } from './usePanMapSearchIconToView';

export interface CarouselProps {
  results: ListedPlace[];
  selectedResult?: SelectedResult | null;
  /** Called with the selection that a swipe makes. */
  onIndexChanged?(selection: SelectedResult): void;
  /** From the bottom of the map to the cards. */
  bottomOffset: number;
  /** Top of a sheet that takes the cards along as it rises, and the height of its lowest stand. */
  parallelAnim?: SharedValue<number>;
  parallelAnimStartY?: number;
}

export interface ResultsCarouselProps extends CarouselProps {
  /** The part of the map below its top edge in which no pin can be seen. */
  topOffset: number;
  viewportHeight: number;
}

/** The card of the selected place over the bottom edge of a map, on some maps with its neighbours to swipe to. */
export const ResultsCarousel = memo(function ResultsCarousel({
  topOffset,
  viewportHeight,
  ...props
}: ResultsCarouselProps) {
  usePanMapSearchIconToView(topOffset, props.bottomOffset, viewportHeight, props.selectedResult);
  return useIsSingleCardCarousel() ? <SelectedCard {...props} /> : <SwipeCarousel {...props} />;
});
