export function clamp(value: number, lowerBound: number, upperBound: number): number {
  'worklet';
  return Math.min(upperBound, Math.max(lowerBound, value));
}

/** The value at a fraction of the thumb's way. */
export function getSliderValue(fraction: number, min: number, max: number, step: number): number {
  'worklet';
  return clamp(Math.round((min + (max - min) * fraction) / step) * step, min, max);
}

/** The whole step nearest to a dragged thumb, within its bounds. */
export function snapPosition(position: number, widthStep: number, lowest: number, highest: number): number {
  'worklet';
  return clamp(Math.round(position / widthStep) * widthStep, lowest, highest);
}

/** The value that a key moves a focused thumb to: the next whole step. Nothing for other keys. */
export function getKeyTarget(key: string, value: number, step: number, min: number, max: number) {
  const above = (Math.floor(value / step) + 1) * step;
  const below = (Math.ceil(value / step) - 1) * step;
  const targets: Record<string, number> = {
    ArrowRight: above,
    ArrowUp: above,
    ArrowLeft: below,
    ArrowDown: below,
    Home: min,
    End: max,
  };
  return Object.hasOwn(targets, key) ? clamp(targets[key], min, max) : undefined;
}
