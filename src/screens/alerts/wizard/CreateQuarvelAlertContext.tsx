import { createContext, type ReactNode, useCallback, useContext, useMemo, useRef, useState } from 'react';
import type { UnansweredScan } from '@/actions/alerts';
import type { RecordLink } from '../quarvelAlertsSlice';
import { quarvelAlertStepNames, type StepName } from './steps';
import type { SelectedDates } from './WizardParams';

export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface ChosenCampground {
  id: string;
  name: string;
}

/** What the camper has answered so far. */
export interface AlertForm {
  /** The place searched around, as the camper reads it. */
  location?: string;
  coordinates?: Coordinates;
  searchLocation?: Partial<RecordLink>;
  campgrounds?: ChosenCampground[];
  startDate?: string;
  minimumNights?: string;
  phone?: string;
  /** The stay on the campground's page; the steps begin with it, and it is never sent. */
  selectedDates?: SelectedDates;
}

function useWizardState() {
  const [formValues, setFormValues] = useState<AlertForm>({});
  const [editDisabledSteps, setEditDisabledSteps] = useState<StepName[]>([]);
  const [submission, setSubmission] = useState<'open' | 'running' | 'accepted'>('open');
  const unanswered = useRef<UnansweredScan>(undefined);
  const updateForm = useCallback(
    (partial: AlertForm) => setFormValues((values) => ({ ...values, ...partial })),
    [],
  );
  return useMemo(
    () => ({
      formValues,
      updateForm,
      /** Steps that no longer start from the alert that is edited or copied. */
      editDisabledSteps,
      setEditDisabledSteps,
      editEnabledSteps: quarvelAlertStepNames.filter((name) => !editDisabledSteps.includes(name)),
      /** Of the whole wizard: a browser leads back out of a step that sends, and on to a new copy of it. */
      submission,
      setSubmission,
      /** The alert may exist though sending it seemed to fail. */
      unanswered,
    }),
    [formValues, updateForm, editDisabledSteps, submission],
  );
}

const CreateQuarvelAlertContext = createContext<ReturnType<typeof useWizardState> | null>(null);

export function CreateQuarvelAlertContextProvider({ children }: { children: ReactNode }) {
  return <CreateQuarvelAlertContext value={useWizardState()}>{children}</CreateQuarvelAlertContext>;
}

export function useCreateQuarvelAlertContext() {
  const context = useContext(CreateQuarvelAlertContext);
  if (!context) throw new Error('The steps of an alert stand inside CreateQuarvelAlertContextProvider.');
  return context;
}
