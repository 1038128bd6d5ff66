import type { ComponentProps } from 'react';
import type { TouchableOpacity } from 'react-native';

export interface TouchableProps extends ComponentProps<typeof TouchableOpacity> {
  /** Inside an area that takes drags, Android hands presses only to the gesture library's own touchable. */
  isInGestureArea?: boolean;
}
