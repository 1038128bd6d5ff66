import { useRef, useState } from 'react';
import { useAppDispatch } from '@/store/react';
import { isSamePlace } from '../../campground-form/submission/isSamePlace';
import type { LocationModel, LocationRecord } from '../../LocationRecord';
import { useAddEditWizardContext } from '../AddEditWizardContext';
import { saveLocation } from './saveLocation';

/** Saves the place that the wizard and a form of it describe together. */
export function useFormSubmit() {
  const dispatch = useAppDispatch();
  const { formValues, setFormValues, updateForm, placesBegun, lastSaved } = useAddEditWizardContext();
  const [isLoading, setIsLoading] = useState(false);
  const [keptSaves, setKeptSaves] = useState(0);
  const isSaving = useRef(false);

  /** Whoever went back and only chose another kind enters the same place again. */
  function getEarlierId(record: LocationRecord) {
    const earlier = lastSaved.current;
    return earlier?.type === record.type && earlier && isSamePlace(earlier, record) ? earlier.id : undefined;
  }

  /**
   * Gives the server's copy. Gives nothing when there is none yet, and throws what the server refuses.
   * Without a connection the place is kept, and the next save changes what is kept.
   */
  async function submitFormAndUpdateValues(submission: LocationRecord): Promise<LocationModel | undefined> {
    if (isSaving.current) return undefined;
    isSaving.current = true;
    setIsLoading(true);
    const place = placesBegun.current;
    const record = { ...formValues, ...submission };
    const earlierId = record.id ? undefined : getEarlierId(record);
    if (earlierId) {
      record.id = earlierId;
      updateForm({ id: earlierId });
    }
    const remember = (id: string | undefined, values: LocationRecord) => {
      lastSaved.current = { ...record, id };
      if (placesBegun.current !== place) return;
      // What was entered since the save began is newer.
      setFormValues((current) =>
        current === formValues ? { ...values, id } : { ...current, id, type: record.type },
      );
    };
    try {
      const result = await dispatch(saveLocation(record));
      if (result.status === 'waiting') {
        remember(result.id ?? record.id, { ...formValues, type: record.type });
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
