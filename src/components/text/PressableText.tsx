import { type KeyboardEvent, useCallback } from 'react';
import { Text as PlatformText, type TextProps } from 'react-native';
import { useEventedOnPress } from '@/services/analytics/tracking/useEventedOnPress';
import { isWeb } from '@/utils/platform';
import { markAsButton } from '../touchable/webRole';

interface PressableTextProps extends Omit<TextProps, 'onPress'> {
  onPress: () => unknown;
  eventID?: string;
}

/** A text that reacts to presses, and in the browser to the keyboard as well. */
export function PressableText({ onPress, eventID, ...props }: PressableTextProps) {
  const press = useCallback(() => onPress(), [onPress]);
  const handlePress = useEventedOnPress({ eventID, onPress: press });
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    handlePress?.();
  };
  // On phones React Native makes it a link: Android's screen reader finds nothing else inside another text.
  const webProps = isWeb && { ref: markAsButton, tabIndex: 0, onKeyDown };
  return <PlatformText {...(webProps as TextProps)} {...props} onPress={() => handlePress?.()} />;
}
