import { type SharedValue, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

/**
 * How far down the cards stand. A sheet that rises over its lowest point takes them along; without one, `y` is
 * theirs to slide in and out by.
 */
export function useCarouselYAnimation(sheetTop?: SharedValue<number>, sheetStartY?: number) {
  const { height } = useSafeAreaFrame();
  const y = useSharedValue(0);
  const translation = useDerivedValue(() => {
    const risen = sheetTop?.value && sheetStartY ? height - sheetStartY - sheetTop.value : 0;
    return risen > 0 ? risen : y.value;
  });
  return { y, translation };
}
