interface Measures {
  contentHeight: number;
  headerHeight: number;
  frameHeight: number;
  bottomPadding: number;
}

/** How high the sheet opens: as high as what it holds, up to 95% of the frame. */
export function snapHeight({ contentHeight, headerHeight, frameHeight, bottomPadding }: Measures): number {
  const cap = 0.95 * frameHeight;
  const height = contentHeight + headerHeight;
  return height <= 0 ? cap + bottomPadding : Math.min(height, cap);
}
