import { type ComponentProps, type ReactNode, type Ref, useCallback, useContext } from 'react';
import type { TouchableOpacity, View } from 'react-native';
import { Touchable } from '@/platform/gestures';
import { useEventedOnPress } from '@/services/analytics/tracking/useEventedOnPress';
import { isWeb } from '@/utils/platform';
import { touchableStandards } from '../theme';
import { BrowserHitArea } from './BrowserHitArea';
import { GestureArea } from './GestureArea';
import { ignoreDrags } from './ignoreDrags';
import { assignRef, markAsButton } from './webRole';

type PlatformProps = Omit<ComponentProps<typeof TouchableOpacity>, 'onPress' | 'id' | 'ref'>;

export interface EventedTouchableProps extends PlatformProps {
  /** Called with the control's `id`, after its click events are sent. */
  onPress?: (id?: string) => unknown;
  /** Names the click event; default `id`. */
  eventID?: string;
  id?: string;
  eventData?: Record<string, unknown>;
  children?: ReactNode;
  /** On Android, presses inside a gesture area need the gesture system's touchable. Draggable lists ask for it. */
  useGestureTouchable?: boolean;
  ref?: Ref<View>;
}

/** The pressable area of the app: dims while pressed and reports each press. */
export function EventedTouchableOpacity({
  onPress,
  eventID,
  eventData,
  id,
  children,
  useGestureTouchable,
  ref,
  ...props
}: EventedTouchableProps) {
  const handlePress = useEventedOnPress({ eventID, onPress, eventData, id, children });
  const isInGestureArea = useContext(GestureArea);
  const isPressable = Boolean(handlePress || props.onLongPress);
  const setRef = useCallback(
    (element: View | null) => {
      if (isPressable) markAsButton(element);
      assignRef(ref, element);
    },
    [isPressable, ref],
  );

  return (
    <Touchable
      ref={setRef}
      isInGestureArea={useGestureTouchable ?? isInGestureArea}
      accessibilityRole={isPressable && !isWeb ? 'button' : undefined}
      focusable={isPressable}
      onPress={ignoreDrags(handlePress)}
      activeOpacity={handlePress ? touchableStandards.baseTouchableOpacity : 1}
      {...props}
    >
      {isWeb && isPressable && props.hitSlop ? <BrowserHitArea hitSlop={props.hitSlop} /> : null}
      {children}
    </Touchable>
  );
}
