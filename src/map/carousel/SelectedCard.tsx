/*
 * Looks up the card of the selected place and keeps it in `shown`, so that it can outlive the
 * selection. An effect slides it in once there is a card and out once the selection is gone;
 * `shown` is emptied when that slide ends.
 */
import { useContext, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { standardsParser, View } from '@/components';
import { CarouselCardContext } from './CarouselCardContext';
import type { CarouselProps } from './ResultsCarousel';
import { useSingleCardWidth } from './useCarouselCardWidth';
import { useCarouselSlide } from './useCarouselSlide';
import { useSelectedResult } from './useSelectedResult';

/** One card, that of the selected place. */
export function SelectedCard({ results, selectedResult, ...place }: CarouselProps) {
  const renderCard = useContext(CarouselCardContext);
  const width = useSingleCardWidth();
  const selected = useSelectedResult(results, selectedResult);
  const { slideIn, slideOut, style } = useCarouselSlide(place);

  // The card stays while it slides out.
  const [shown, setShown] = useState(selected);
  const hasSelection = Boolean(selectedResult);
  // Set during render, so React renders again before it paints. Once both are the same object the
  // condition is false and this stops.
  if (hasSelection && shown !== selected) setShown(selected);

  const hasCard = Boolean(selected);
  // A selection that has no card yet starts neither slide. Going straight from one card to another
  // changes neither flag, so the card is swapped in place.
  useEffect(() => {
    if (hasCard) slideIn();
    else if (!hasSelection) slideOut(() => setShown(undefined));
  }, [hasCard, hasSelection, slideIn, slideOut]);

  if (!shown) return null;
  return (
    <Animated.View style={[styles.carousel, { bottom: place.bottomOffset }, style]}>
      <View style={{ width, paddingHorizontal: standardsParser('small') }}>{renderCard(shown)}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  carousel: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
});
