import { scaleParser } from '@/components';
import type { MarketingRendererState } from '../marketingReducer';

type Size = number | string;

export interface ImageSizeConfig {
  width?: Size;
  height?: Size;
  /** Shrinks the picture into the screen and its own limits. */
  resize?: boolean;
  widthOffset?: Size;
  heightOffset?: Size;
  maxWidth?: Size;
  maxHeight?: Size;
}

/** The number that a text begins with: these sizes are not scaled. */
const readNumber = (size?: Size) => (typeof size === 'string' ? Number.parseInt(size, 10) : size);

// A placeholder without a value leaves an empty text.
const resolve = (size?: Size) => (typeof size === 'string' ? (size ? scaleParser(size) : undefined) : size);

/** How large a picture is drawn; its sides stay unknown where the document doesn't give them. */
export function getImageSize(
  config: ImageSizeConfig,
  { dimensions, scaleFactor }: Pick<MarketingRendererState, 'dimensions' | 'scaleFactor'>,
): { width?: number; height?: number } {
  const width = readNumber(config.width);
  const height = readNumber(config.height);
  if (!width || !height) return {};
  const { screenWidth, screenHeight } = dimensions;
  if (!config.resize || typeof screenWidth !== 'number' || typeof screenHeight !== 'number') {
    return { width, height };
  }

  const factor = typeof config.maxWidth === 'string' ? scaleFactor || 1 : 1;
  const maxWidth = (resolve(config.maxWidth) ?? Number.POSITIVE_INFINITY) * factor;
  const maxHeight = resolve(config.maxHeight) ?? Number.POSITIVE_INFINITY;
  const boundWidth =
    Math.min(screenWidth, Number.isFinite(maxWidth) ? maxWidth : width) + (resolve(config.widthOffset) ?? 0);
  const boundHeight =
    Math.min(screenHeight, Number.isFinite(maxHeight) ? maxHeight : height) +
    (resolve(config.heightOffset) ?? 0);

  const size = { width: Math.min(width, maxWidth), height: Math.min(height, maxHeight) };
  if (width <= boundWidth) return size;
  size.height *= boundWidth / width;
  size.width = boundWidth;
  if (size.height <= boundHeight) return size;
  return { width: (boundWidth * boundHeight) / size.height, height: boundHeight };
}
