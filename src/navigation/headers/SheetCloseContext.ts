import { createContext, useContext } from 'react';

/** Inside the app-wide sign-in sheet, what closing one of its screens does; nothing elsewhere. */
export const SheetCloseContext = createContext<(() => void) | undefined>(undefined);

export const useSheetClose = () => useContext(SheetCloseContext);
