export { Animation } from './Animation';
export { registerCachedMediaLookup, useCachedMedia } from './cachedMedia';
export type { ImageProps } from './Image';
export { Image } from './Image';
export type { ImageBackgroundProps } from './ImageBackground';
export { ImageBackground } from './ImageBackground';
export { PlaceholderImage } from './PlaceholderImage';
export { useDisplayUri } from './useDisplayUri';
export { useLoadFailure } from './useLoadFailure';
