import {
  NavigationContainerRefContext,
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useContext } from 'react';
import { isNewUser } from '@/actions/session/isNewUser';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppStore } from '@/store/react';
import { selectBypassOnboardingRequirement } from '@/store/ui/uiSelectors';
import { useAppBottomSheetModalContext } from '../AppBottomSheetModalContext';
import { AuthActionContext } from '../AuthActionContext';
import { type AuthRouteParams, type AuthStep, getAuthExit } from './getAuthExit';
import { hasCamperType, isOnboarded } from './isOnboarded';
import { getScreenPlace, leaveEntries, leaveFlow, openInFlow } from './screenPlace';
import { useOnboardingRedirect } from './useOnboardingRedirect';

type User = ReturnType<typeof selectCurrentUser>;
type Provider = 'apple' | 'facebook' | 'google';

/**
 * Moves on from a screen of the sign-in flow once a step has succeeded: `leave('emailSignIn', user)`. Does nothing
 * when the screen has gone by then, as when a gate has already brought the user back to what they were doing.
 */
export function useAuthExit() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const container = useContext(NavigationContainerRefContext);
  const route = useRoute();
  const store = useAppStore();
  const flow = useContext(AuthActionContext);
  const { authModalActions } = useAppBottomSheetModalContext();
  const redirect = useOnboardingRedirect();

  return (step: AuthStep, user?: User, provider?: Provider) => {
    const place = getScreenPlace(container, route.key);
    if (!place) return;
    const params = (route.params ?? {}) as AuthRouteParams;
    const referral = { referralScreen: params.referralScreen ?? flow.referralScreen };
    const state = store.getState();
    const currentUser = user ?? selectCurrentUser(state);
    const exit = getAuthExit(step, {
      flow,
      params,
      hasUser: Boolean(user),
      isNewUser: isNewUser(user),
      hasCamperType: hasCamperType(currentUser),
      isOnboarded: isOnboarded(currentUser, selectBypassOnboardingRequirement(state)),
    });

    /** The way back from where a redirect has led must not end at the form, unless that has gone already. */
    const leaveBehind = (take: typeof leaveEntries) => {
      const rest = getScreenPlace(container, route.key);
      if (rest) take(navigation, rest);
    };

    switch (exit) {
      case 'stay':
        return;
      case 'dismissSheet':
        return authModalActions?.dismiss();
      case 'back':
        return leaveEntries(navigation, place);
      case 'popToTop':
        return navigation.dispatch(StackActions.popToTop());
      case 'leaveFlow':
        return leaveFlow(navigation, place);
      case 'Root':
        return navigation.navigate('Root');
      case 'routeRedirect':
        redirect(params.redirectParams, user);
        return leaveBehind(leaveEntries);
      case 'flowRedirect':
        redirect(flow.redirectParams);
        return leaveBehind(leaveFlow);
      case 'ForcedJoin': {
        const joinParams = { user, hidePersonalFields: provider !== 'facebook' };
        return navigation.navigate('ForcedJoin', { screen: 'ForcedJoin', params: joinParams });
      }
      default:
        return openInFlow(navigation, place, exit, referral);
    }
  };
}
