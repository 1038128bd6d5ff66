import { moderateVerticalScale, scale, useInsetsPadding, verticalScale } from '@/components';

export interface FrameOffsets {
  horizontalOffset: number;
  topOffset: number;
  bottomOffset: number;
}

/** How far the frame around the chosen area stands from the edges of the screen. */
export function useFrame(): FrameOffsets {
  const { bottom, header } = useInsetsPadding();
  return {
    horizontalOffset: scale(24),
    topOffset: header + verticalScale(24),
    bottomOffset: bottom + moderateVerticalScale(108, 0.8),
  };
}
