import { useContext } from 'react';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';

/** Draws whoever asks anew on a screen of another size. Style sheets follow it, but no property tells a `memo` component. */
export function useScreenSizeChanges() {
  useContext(SafeAreaFrameContext);
}
