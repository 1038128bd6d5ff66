/** The part of the animation library that the gesture library looks for (see metro.config.js). */
export { default, setGestureState, useEvent, useSharedValue } from 'react-native-reanimated';
