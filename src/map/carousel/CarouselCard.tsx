import { useContext } from 'react';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { outOfReach, standardsParser } from '@/components';
import type { ListedPlace } from '../search/listedPlace';
import { CarouselCardContext } from './CarouselCardContext';

const LIFT = -16;

interface Props {
  result?: ListedPlace;
  /** Distance from the slot at the centre. */
  index: number;
  /** The shift of the row, and where it rests. */
  translationX: SharedValue<number>;
  startX: number;
  overlayOffsetX?: SharedValue<number>;
  cardWidth: number;
}

/** One place in the row. The card that passes the centre stands higher than its neighbours. */
export function CarouselCard({ result, index, translationX, startX, overlayOffsetX, cardWidth }: Props) {
  const renderCard = useContext(CarouselCardContext);
  const lift = useAnimatedStyle(() => {
    const shift = translationX.value + (overlayOffsetX?.value ?? 0);
    const centre = startX - index * cardWidth;
    const range = [centre - cardWidth / 2, centre, centre + cardWidth / 2];
    return { transform: [{ translateY: interpolate(shift, range, [0, LIFT, 0], Extrapolation.CLAMP) }] };
  });
  return (
    <Animated.View
      style={[{ width: cardWidth, paddingHorizontal: standardsParser('small') }, lift]}
      {...(index !== 0 && outOfReach)}
    >
      {result && renderCard(result)}
    </Animated.View>
  );
}
