import { useRoute } from '@react-navigation/native';
import { useModalHeader } from '@/navigation/headers';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { LocationMode } from '../locationTypeOptions';
import { useAddEditWizardContext } from './AddEditWizardContext';
import { getWizardHeader } from './getWizardHeader';

/** The header of the wizard's route, as the step in front asks for it. */
export function useWizardHeader(focusedScreen: string, exit: () => void) {
  const { navigate } = useSafeNavigation();
  const { params } = useRoute();
  const { isEditMode, goToPreviousStep } = useAddEditWizardContext();
  const mode = (params as { params?: { mode?: LocationMode } } | undefined)?.params?.mode;
  const ways = {
    goBack: () => goToPreviousStep.current?.(),
    exit,
    askToLeave: () => navigate('AddEditLocation', { screen: 'UnsavedChanges', params: { mode } }),
  };
  useModalHeader(getWizardHeader({ focusedScreen, isEditMode, mode }, ways));
}
