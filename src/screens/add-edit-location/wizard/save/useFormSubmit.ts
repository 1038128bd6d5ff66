import { useRef, useState } from 'react';
import { useAppDispatch } from '@/store/react';
import type { LocationModel, LocationRecord } from '../../LocationRecord';
import { useAddEditWizardContext } from '../AddEditWizardContext';
import { saveLocation } from './saveLocation';

/** Saves the place that the wizard and a form of it describe together. */
export function useFormSubmit() {
  const dispatch = useAppDispatch();
  const { formValues, setFormValues, placesBegun } = useAddEditWizardContext();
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
    const place = placesBegun.current;
    const keep = (saved: LocationRecord) => {
      if (placesBegun.current !== place) return;
      // What was entered since then is newer than what was saved.
      setFormValues((values) =>
        values === formValues ? saved : { ...values, id: saved.id, type: saved.type },
      );
    };
    try {
      const record = { ...formValues, ...submission };
      const result = await dispatch(saveLocation(record));
      if (result.status === 'waiting') {
        keep({ ...formValues, id: result.id ?? record.id, type: record.type });
        setKeptSaves((count) => count + 1);
      }
      if (result.status === 'failed' && result.error) throw result.error;
      if (result.status !== 'stored' || !result.model) return undefined;
      keep({ ...record, id: result.model.id });
      return result.model;
    } finally {
      isSaving.current = false;
      setIsLoading(false);
    }
  }

  return { submitFormAndUpdateValues, isLoading, keptSaves };
}
