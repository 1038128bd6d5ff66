import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';
import { NavigationService } from './NavigationService';

/** Holds up every way out of the screen while `isHeld`, but not the end of a session, which closes all screens. */
export function useHeldScreen(isHeld: boolean, onLeave?: (action: NavigationAction) => void) {
  const navigation = useNavigation();
  usePreventRemove(isHeld, ({ data: { action } }) => {
    if (NavigationService.isResetting) navigation.dispatch(action);
    else onLeave?.(action);
  });
}
