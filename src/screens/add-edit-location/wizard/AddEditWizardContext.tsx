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
import { getCurrentId } from '@/actions/writeQueue/serverIds';
import { generateClientId, isClientId } from '@/utils/clientIds';
import type { LocationModel, LocationRecord } from '../LocationRecord';

export type EditMode = 'edit' | 'flag';

interface AddEditWizard {
  /** The place so far. */
  formValues: LocationRecord;
  updateForm(values: LocationRecord): void;
  setFormValues: Dispatch<SetStateAction<LocationRecord>>;
  /** Begins another place of this kind, unless the one that still waits was saved as another kind: that one changes. */
  chooseKind(kind: LocationRecord): void;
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

function withKind(place: LocationRecord, kind: LocationRecord): LocationRecord {
  const { id, type, name, latitude, longitude, detailedCategory } = place;
  const savedAs = place.savedAs ?? (id && type ? { type, id } : undefined);
  const isSameAgain = !place.savedAs && type === kind.type && detailedCategory === kind.detailedCategory;
  if (!savedAs || !isClientId(getCurrentId(savedAs.id)) || isSameAgain)
    return { ...kind, clientId: generateClientId() };
  const known = { name, latitude, longitude, ...kind, savedAs };
  return savedAs.type === kind.type
    ? { ...known, id: savedAs.id, clientId: savedAs.id }
    : { ...known, clientId: generateClientId() };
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
  const updateForm = useCallback(
    (values: LocationRecord) => setFormValues((current) => ({ ...current, ...values })),
    [],
  );
  const chooseKind = useCallback(
    (kind: LocationRecord) => {
      const place = withKind(formValues, kind);
      setFormValues(place);
      if (!place.savedAs) setMapState(undefined);
    },
    [formValues],
  );
  const wizard = useMemo(
    () => ({
      formValues,
      updateForm,
      setFormValues,
      chooseKind,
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
    [formValues, updateForm, chooseKind, mapState, isEditMode, editMode, location],
  );
  return <AddEditWizardContext.Provider value={wizard}>{children}</AddEditWizardContext.Provider>;
}
