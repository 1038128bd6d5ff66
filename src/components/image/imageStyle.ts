import type { ImageStyle } from 'react-native';
import { ScaledStyleSheet, standardsParser } from '../theme';

export type Dimension = number | string;

interface Options {
  scaleVertically?: boolean;
  disableDimensionScaling?: boolean;
}

function resolve(value: Dimension | undefined, vertical: boolean, unscaled?: boolean) {
  if (!value) return undefined;
  if (unscaled) return value;
  return typeof value === 'number' ? `${value}@${vertical ? 'vs' : 's'}` : standardsParser(value, vertical);
}

/** The size an image asks for; half a size is none. */
export function imageSize(
  width: Dimension | undefined,
  height: Dimension | undefined,
  { scaleVertically = false, disableDimensionScaling }: Options = {},
): ImageStyle | undefined {
  const size = {
    width: resolve(width, scaleVertically, disableDimensionScaling),
    height: resolve(height, true, disableDimensionScaling),
  };
  if (size.width === undefined || size.height === undefined) return undefined;
  return ScaledStyleSheet.create({ size }).size;
}
