import { createContext, type ReactNode } from 'react';
import type { SearchResult } from '../search/types';

/** Draws the card of a result, or nothing. Each map with a carousel gives its own. */
export type CarouselCardRenderer = (result: SearchResult) => ReactNode;

export const CarouselCardContext = createContext<CarouselCardRenderer>(() => null);
