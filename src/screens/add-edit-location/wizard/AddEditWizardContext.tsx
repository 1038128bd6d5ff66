import {
  createContext,
  type Dispatch,
  type PropsWithChildren,
  type RefObject,
  type SetStateAction,
  useCallback,
  useContext,
  useMemo,
  useRef,
  useState,
} from 'react';
import type { LocationModel, LocationRecord } from '../LocationRecord';

export type EditMode = 'edit' | 'flag';

interface AddEditWizard {
  /** The place so far. */
  formValues: LocationRecord;
  updateForm(values: LocationRecord): void;
  setFormValues: Dispatch<SetStateAction<LocationRecord>>;
  /** Begins another place with these values. */
  startOver(values: LocationRecord): void;
  /** How many places were begun. An answer may come when the user is at the next one. */
  placesBegun: RefObject<number>;
  /** What was saved last, also when the user has begun another place since. */
  lastSaved: RefObject<LocationRecord | null>;
  /** Where the user last confirmed a point, so that the map opens there again. */
  mapState?: { zoomLevel?: number };
  setMapState: Dispatch<SetStateAction<{ zoomLevel?: number } | undefined>>;
  isEditMode: boolean;
  setIsEditMode(isEditMode: boolean): void;
  editMode?: EditMode;
  setEditMode(editMode: EditMode): void;
  /** The place that is edited or reported. */
  location?: LocationModel;
  setLocation(location?: LocationModel): void;
  /** What the header's back control calls; the first step of each way through the wizard sets it. */
  goToPreviousStep: RefObject<(() => void) | null>;
}

const AddEditWizardContext = createContext<AddEditWizard | null>(null);

export function useAddEditWizardContext(): AddEditWizard {
  const wizard = useContext(AddEditWizardContext);
  if (!wizard) throw new Error('Steps live inside the wizard.');
  return wizard;
}

/** Holds what the steps share, for as long as the wizard is open. */
export function AddEditWizardContextProvider({ children }: PropsWithChildren) {
  const [formValues, setFormValues] = useState<LocationRecord>({});
  const [mapState, setMapState] = useState<{ zoomLevel?: number }>();
  const [isEditMode, setIsEditMode] = useState(false);
  const [editMode, setEditMode] = useState<EditMode>();
  const [location, setLocation] = useState<LocationModel>();
  const goToPreviousStep = useRef<() => void>(null);
  const placesBegun = useRef(0);
  const lastSaved = useRef<LocationRecord>(null);
  const updateForm = useCallback(
    (values: LocationRecord) => setFormValues((current) => ({ ...current, ...values })),
    [],
  );
  const startOver = useCallback((values: LocationRecord) => {
    placesBegun.current += 1;
    setFormValues(values);
  }, []);
  const wizard = useMemo(
    () => ({
      formValues,
      updateForm,
      setFormValues,
      startOver,
      placesBegun,
      lastSaved,
      mapState,
      setMapState,
      isEditMode,
      setIsEditMode,
      editMode,
      setEditMode,
      location,
      setLocation,
      goToPreviousStep,
    }),
    [formValues, updateForm, startOver, mapState, isEditMode, editMode, location],
  );
  return <AddEditWizardContext.Provider value={wizard}>{children}</AddEditWizardContext.Provider>;
}
