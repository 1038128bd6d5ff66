import { frameSize, windowSize } from './dimensions';
import { scalingStandards } from './standards';

export function scale(size: number): number {
  const ratio = windowSize.width / scalingStandards.guidelineBaseWidth;
  return Math.round(ratio * size);
}

export function verticalScale(size: number): number {
  const ratio = frameSize.height / scalingStandards.guidelineBaseHeight;
  return Math.round(ratio * size);
}

export function moderateScale(size: number, factor = 0.5): number {
  return Math.round(size + (scale(size) - size) * factor);
}

/** Left unrounded: font sizes go through it and may be fractions. */
export function moderateVerticalScale(size: number, factor = 0.5): number {
  return size + (verticalScale(size) - size) * factor;
}
