import { createContext, useContext } from 'react';

export const DimmedContext = createContext(false);

/**
 * Whether the field is shown dimmed because its rule fails. A field that writes a first value by itself
 * waits until it no longer is.
 */
export const useIsDimmed = () => useContext(DimmedContext);
