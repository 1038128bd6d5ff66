import { useMemo, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { isIos } from '@/utils/platform';
import type { DrawerControls } from './useDrawer';

/** Fingers are never quite still: less than this is a tap on the header, more drags it. */
const dragThreshold = 5;

/** Gestures of the header, of the list and of the whole drawer, which decides when the list may scroll. */
export type DrawerGestures = ReturnType<typeof useDrawerGestures>;

export function useDrawerGestures(drawer: DrawerControls, firstPoint: number) {
  const { drag, release, toggle, lastSnap } = drawer;
  const listOffset = useSharedValue(0);
  const captured = useSharedValue(0);
  const [isListAtTop, setIsListAtTop] = useState(true);

  const gestures = useMemo(() => {
    const makePan = (followsList: boolean) =>
      Gesture.Pan()
        .shouldCancelWhenOutside(false)
        .onStart(() => {
          captured.value = followsList ? listOffset.value : 0;
        })
        .onUpdate((event) => {
          drag.value = event.translationY - captured.value;
        })
        .onEnd((event) => {
          scheduleOnRN(release, event.translationY - captured.value, event.velocityY);
        });

    const outerTap = Gesture.Tap()
      .maxDuration(100_000)
      .maxDeltaY(Math.max(lastSnap - firstPoint, 0));
    const listScroll = Gesture.Native().requireExternalGestureToFail(outerTap);
    const listPan = makePan(true).simultaneousWithExternalGesture(listScroll, outerTap);
    const headerPan = makePan(false)
      .activeOffsetY([-dragThreshold, dragThreshold])
      .simultaneousWithExternalGesture(outerTap);
    const headerTap = Gesture.Tap()
      .maxDeltaY(dragThreshold)
      .simultaneousWithExternalGesture(outerTap)
      .onEnd(() => {
        scheduleOnRN(toggle);
      });
    return { outerTap, listScroll, listPan, header: Gesture.Simultaneous(headerPan, headerTap) };
  }, [drag, release, toggle, lastSnap, firstPoint, listOffset, captured]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    listOffset.value = nativeEvent.contentOffset.y;
    setIsListAtTop(nativeEvent.contentOffset.y <= 0);
  };

  const isAtFirstPoint = lastSnap === firstPoint;
  return { ...gestures, onScroll, isListAtTop, canScroll: isIos || isAtFirstPoint, isAtFirstPoint };
}
