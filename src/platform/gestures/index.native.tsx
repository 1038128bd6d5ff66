import { useMemo } from 'react';
import { TouchableOpacity } from 'react-native';
import { Gesture, GestureDetector, TouchableOpacity as GestureTouchable } from 'react-native-gesture-handler';
import { isAndroid } from '@/utils/platform';
import type { TouchableProps } from './types';

export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';

export function Touchable({ isInGestureArea, ...props }: TouchableProps) {
  const tap = useMemo(() => Gesture.Tap(), []);
  // On Android a tap gesture takes the press away from the platform's own touchable.
  if (isAndroid && !isInGestureArea) return <TouchableOpacity {...props} />;
  const PlatformTouchable = (isAndroid ? GestureTouchable : TouchableOpacity) as typeof TouchableOpacity;
  return (
    <GestureDetector gesture={tap}>
      <PlatformTouchable {...props} />
    </GestureDetector>
  );
}
