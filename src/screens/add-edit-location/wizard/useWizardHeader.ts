import {
  NavigationContainerRefContext,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useContext } from 'react';
import { useModalHeader } from '@/navigation/headers';
import { getScreenPlace, removeFromStack } from '@/screens/auth/exits/screenPlace';
import type { LocationMode } from '../locationTypeOptions';
import { useAddEditWizardContext } from './AddEditWizardContext';
import { getWizardHeader } from './getWizardHeader';

/** The header of the wizard's route, as the step in front asks for it. */
export function useWizardHeader(focusedScreen: string) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const container = useContext(NavigationContainerRefContext);
  const { key, params } = useRoute();
  const { isEditMode, goToPreviousStep } = useAddEditWizardContext();
  const mode = (params as { params?: { mode?: LocationMode } } | undefined)?.params?.mode;

  const ways = {
    goBack: () => goToPreviousStep.current?.(),
    exit() {
      const place = getScreenPlace(container, key);
      if (place) removeFromStack(navigation, place);
    },
    askToLeave: () => navigation.navigate('AddEditLocation', { screen: 'UnsavedChanges', params: { mode } }),
  };
  useModalHeader(getWizardHeader({ focusedScreen, isEditMode, mode }, ways));
}
