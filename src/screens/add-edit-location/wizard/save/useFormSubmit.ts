import { useRef, useState } from 'react';
import { useAppDispatch } from '@/store/react';
import type { LocationModel, LocationRecord } from '../../LocationRecord';
import { useAddEditWizardContext } from '../AddEditWizardContext';
import { saveLocation } from './saveLocation';

/** Saves the place that the wizard and a form of it describe together. */
export function useFormSubmit() {
  const dispatch = useAppDispatch();
  const { formValues, setFormValues } = useAddEditWizardContext();
  const [isLoading, setIsLoading] = useState(false);
  const [keptSaves, setKeptSaves] = useState(0);
  const isSaving = useRef(false);

  /**
   * Gives the server's copy. Gives nothing when there is none yet, and throws what the server refuses.
   * Without a connection the place is kept, and the next save changes what is kept.
   */
  async function submitFormAndUpdateValues(submission: LocationRecord): Promise<LocationModel | undefined> {
    if (isSaving.current) return undefined;
    isSaving.current = true;
    setIsLoading(true);
    const record = { ...formValues, ...submission };
    const remember = (id: string | undefined, values: LocationRecord) =>
      setFormValues((current) => {
        // The answer may come when the user is at the next place.
        if (current.clientId !== record.clientId) return current;
        // What was entered since the save began is newer.
        const latest = current === formValues ? values : current;
        return { ...latest, id, type: record.type, replaces: undefined };
      });
    try {
      const result = await dispatch(saveLocation(record));
      if (result.status === 'waiting') {
        remember(result.id ?? record.id, formValues);
        setKeptSaves((count) => count + 1);
      }
      if (result.status === 'failed' && result.error) throw result.error;
      if (result.status !== 'stored' || !result.model) return undefined;
      remember(result.model.id, record);
      return result.model;
    } finally {
      isSaving.current = false;
      setIsLoading(false);
    }
  }

  return { submitFormAndUpdateValues, isLoading, keptSaves };
}
