import type { Viewport, ViewportConfig } from '@/components';

/** Where a view stands in the window. */
export interface SensorPosition {
  y: number;
  height: number;
}

/** Whether so many percent of a view's height lie in the visible part of its scroll view. */
export function isViewable(
  { y, height }: SensorPosition,
  { viewportTop, viewportHeight, viewportConfig }: Viewport,
  own: ViewportConfig,
  threshold: number,
): boolean {
  if (height <= 0) return false;
  const top = viewportTop + (own.bufferTop || viewportConfig.bufferTop || 0);
  const bottom = viewportTop + viewportHeight - (own.bufferBottom || viewportConfig.bufferBottom || 0);
  const hidden = Math.max(top - y, 0) + Math.max(y + height - bottom, 0);
  return Math.ceil((100 * Math.max(height - hidden, 0)) / height) >= threshold;
}
