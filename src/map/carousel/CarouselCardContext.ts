import { createContext, type ReactNode } from 'react';
import type { ListedPlace } from '../search/listedPlace';

/** Draws the card of a place, or nothing. Each map with a carousel gives its own. */
export type CarouselCardRenderer = (result: ListedPlace) => ReactNode;

export const CarouselCardContext = createContext<CarouselCardRenderer>(() => null);
