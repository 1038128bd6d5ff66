import { Dimensions } from 'react-native';

export interface Size {
  width: number;
  height: number;
}

const { width, height } = Dimensions.get('window');

/** The window drives horizontal sizes, the safe-area frame vertical ones. */
export const windowSize: Size = { width, height };
export const frameSize: Size = { width, height };

export function updateStyleSheetDimensions({ window }: { window: Size; screen?: Size }) {
  windowSize.width = window.width;
  windowSize.height = window.height;
}

export function updateSafeAreaFrame(frame: Size) {
  frameSize.width = frame.width;
  frameSize.height = frame.height;
}
