import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { cardStandards, scaleParser, standardsParser, textScaleParser, verticalScale } from '@/components';

/** The one height of all cards, from which lists place their rows without measuring them. */
export function useListCardHeight() {
  // Vertical sizes follow the frame: a new one draws the caller again.
  useSafeAreaFrame();
  const photo = verticalScale(cardStandards.cardImageHeight) + scaleParser('40@vs');
  const name = textScaleParser(20) + standardsParser('base', true) + standardsParser('small', true);
  const rating = textScaleParser(16) + standardsParser('medium', true);
  return { LIST_CARD_HEIGHT: photo + name + rating };
}
