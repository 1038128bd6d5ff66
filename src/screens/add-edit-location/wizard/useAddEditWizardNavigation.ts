import {
  NavigationContainerRefContext,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useContext } from 'react';
import { getScreenPlace, leaveFlow } from '@/screens/auth/exits/screenPlace';

/** The ways out of a step. */
export function useAddEditWizardNavigation() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const container = useContext(NavigationContainerRefContext);
  const { key } = useRoute();
  return {
    /** To the step before, and out of the wizard from its first. */
    goBack: () => navigation.goBack(),
    /** Closes the wizard, also beneath a page that was opened from it. */
    exit() {
      const place = getScreenPlace(container, key);
      if (place) leaveFlow(navigation, place);
    },
  };
}
