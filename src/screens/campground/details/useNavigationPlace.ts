import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';

/** The navigators around the one that holds the screen, from the inside out. */
function useSurroundingStates() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const states = [];
  for (let around = navigation.getParent(); around; around = around.getParent())
    states.push(around.getState());
  return states;
}

/** Whether a stack around the screen's own has the named route in front. */
export const useIsNavigationDescendant = (routeName: string) =>
  useSurroundingStates().some(
    (state) => state?.type === 'stack' && state.routes[state.index]?.name === routeName,
  );

/** Whether the screen lies inside a tab. */
export const useIsTabNavigation = () => useSurroundingStates().some((state) => state?.type === 'tab');
