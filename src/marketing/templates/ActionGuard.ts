import { createContext } from 'react';

/**
 * Runs what a press sets off. Its failures are the app's: they pass by the boundaries around a document's
 * components, which only keep a broken component from taking the screen with it.
 */
export const ActionGuard = createContext<((run: () => unknown) => unknown) | undefined>(undefined);
