import { type ParamListBase, useFocusEffect, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useCallback, useContext, useMemo, useState } from 'react';
import { type ScreenMode, ScreenModeContext } from '@/components/hooks';
import { stackProps } from '@/navigation/stackProps';
import { useAppDispatch } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { AuthActionContext, type EntryMethod } from '../AuthActionContext';
import type { RedirectParams } from '../exits/RedirectParams';
import { AuthActions } from './AuthActions';
import { authScreens, type FlowScreen } from './authScreens';

export interface AuthActionStackProps {
  screenMode?: ScreenMode;
  referralScreen?: string;
  onlyCheckAuth?: boolean;
  entryMethod?: EntryMethod;
}

/** Parameters of the "AuthActions" route, or of the protected screen that the flow stands in for. */
interface FlowParams {
  screenModeOverride?: ScreenMode;
  referralScreen?: string;
  entryMethod?: EntryMethod;
  redirectParams?: RedirectParams;
}

const Stack = createNativeStackNavigator<ParamListBase>();

const { help, magazine, confirmation, join, signIn, camperType } = authScreens;
const followingScreens: FlowScreen[] = [help, magazine, confirmation, join, signIn, camperType];

/** Each screen sets its own header; until then there is none. */
const screenOptions = { headerTransparent: true, header: () => null };

/** The sign-in flow over the whole screen. */
export function AuthActionStack(props: AuthActionStackProps) {
  const params = (useRoute().params ?? {}) as FlowParams;
  const surroundingMode = useContext(ScreenModeContext);
  const screenMode = params.screenModeOverride ?? props.screenMode ?? surroundingMode;
  const referralScreen = params.referralScreen ?? props.referralScreen;
  const { onlyCheckAuth } = props;

  const [entryMethod, setEntryMethod] = useState(params.entryMethod ?? props.entryMethod);
  const [redirectParams, setRedirectParams] = useState(params.redirectParams);
  const flow = useMemo(
    () => ({
      isModal: false,
      onlyCheckAuth,
      entryMethod,
      setEntryMethod,
      redirectParams,
      setRedirectParams,
    }),
    [onlyCheckAuth, entryMethod, redirectParams],
  );

  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => () => void dispatch(updateUI({ authActionsStackGestureDisabled: false })), [dispatch]),
  );

  return (
    <ScreenModeContext value={screenMode}>
      <AuthActionContext value={flow}>
        <Stack.Navigator {...stackProps} screenOptions={screenOptions}>
          <Stack.Screen
            name="AuthActions"
            component={AuthActions}
            options={{ headerShown: screenMode !== 'tab' }}
            initialParams={{ ...params, referralScreen }}
          />
          {followingScreens.map((screen) => (
            <Stack.Screen key={screen.name} {...screen} />
          ))}
        </Stack.Navigator>
      </AuthActionContext>
    </ScreenModeContext>
  );
}
