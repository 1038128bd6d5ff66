import capitalize from 'lodash/capitalize';
import { FormHeaderTypes } from '@/components/form/header/FormHeaderTypes';
import { useFormHeader } from '@/components/form/header/useFormHeader';
import { useFormState } from '@/components/form/useForm';
import { useAddCampground } from './useAddCampground';

/** The header of the flow's form screens. Answers the listeners for scrolling, sub-header and title. */
export function useFlowHeader(category = '') {
  const { exit } = useAddCampground();
  const hasChanged = useFormState((form) => form.hasChanged);
  const title = `Add ${capitalize(category)} Camping`;
  return (
    useFormHeader({ type: FormHeaderTypes.Wizard, headerProps: { title }, hasChanged, onExit: exit }) ?? []
  );
}
