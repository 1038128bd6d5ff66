import { useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { standardsParser, verticalScale } from '../theme';
import { ScreenModeContext } from './ScreenModeContext';
import { useScreenSizeChanges } from './useScreenSizeChanges';

export interface Insets {
  top: number;
  bottom: number;
  /** Height of the standard screen header. */
  header: number;
}

export function useInsets(): Insets {
  // The header scales with the screen, so whoever leaves room for it follows its size.
  useScreenSizeChanges();
  const { top, bottom } = useSafeAreaInsets();
  const isModal = useContext(ScreenModeContext) === 'modal';
  const header =
    (isModal ? 0 : top) + standardsParser('mediumSmall') + verticalScale(40) + standardsParser('base');
  return { top, bottom, header };
}

/** Insets to pad content with: never flush with the edge of the screen. */
export function useInsetsPadding(): Insets {
  const { top, bottom, header } = useInsets();
  const least = standardsParser('mediumSmall', true);
  return { top: top || least, bottom: bottom || least, header };
}
