import {
  NavigationContainerRefContext,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useContext } from 'react';
import { getScreenPlace, removeFromStack } from './screenPlace';

/** Closes the screen, and never the one that the user has gone to while an answer was on its way. */
export function useCloseScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const container = useContext(NavigationContainerRefContext);
  const { key } = useRoute();
  return () => removeFromStack(navigation, getScreenPlace(container, key) ?? []);
}
