import { createContext } from 'react';

/** What the footer of the filters screen covers of the content below it. */
export const SearchFiltersScreenContext = createContext<{ searchFiltersFooterHeight?: number }>({});
