import { AddEditLocationStack } from './AddEditLocationStack';
import { AddEditWizardContextProvider } from './AddEditWizardContext';

/** Adds a place, or suggests changes to one. */
export const AddEditLocationWizard = () => (
  <AddEditWizardContextProvider>
    <AddEditLocationStack />
  </AddEditWizardContextProvider>
);
