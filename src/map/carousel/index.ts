export type { CarouselCardRenderer } from './CarouselCardContext';
export { CarouselCardContext } from './CarouselCardContext';
export { CAMPGROUND_CARD_HEIGHT, CAMPGROUND_SPRITE_WIDTH, PinTypeLabels } from './constants';
export { ResultsCarousel } from './ResultsCarousel';
export { useCarouselCardWidth, useIsSingleCardCarousel, useSingleCardWidth } from './useCarouselCardWidth';
export { useCarouselResults } from './useCarouselResults';
export { useOnCarouselIndexChanged } from './useOnCarouselIndexChanged';
export { useSelectedResult } from './useSelectedResult';
