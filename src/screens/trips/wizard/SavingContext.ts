import { createContext } from 'react';

/** Whether the trip is being saved, and how to change that. The browser may leave the last step meanwhile. */
export const SavingContext = createContext<[isSaving: boolean, setIsSaving: (isSaving: boolean) => void]>([
  false,
  () => undefined,
]);
