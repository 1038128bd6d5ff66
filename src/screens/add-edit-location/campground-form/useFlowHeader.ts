import capitalize from 'lodash/capitalize';
import { useMemo } from 'react';
import { FormHeaderTypes } from '@/components/form/header/FormHeaderTypes';
import { useFormHeader } from '@/components/form/header/useFormHeader';
import { useFormState } from '@/components/form/useForm';
import { useIsKept } from './submission/SubmissionContext';
import { useAddCampground } from './useAddCampground';

/** The header of the flow's form screens. Answers the listeners for scrolling, sub-header and title. */
export function useFlowHeader(category: unknown) {
  const { exit } = useAddCampground();
  const hasChanged = useFormState((form) => form.hasChanged);
  const isKept = useIsKept();
  const headerProps = useMemo(
    () => ({
      title: `Add ${capitalize(String(category ?? ''))} Camping`,
      // Nothing is lost by leaving, so nothing is asked.
      ...(isKept && { rightIcon: { icon: 'close' as const, onPress: exit } }),
    }),
    [category, isKept, exit],
  );
  return useFormHeader({ type: FormHeaderTypes.Wizard, headerProps, hasChanged, onExit: exit }) ?? [];
}
