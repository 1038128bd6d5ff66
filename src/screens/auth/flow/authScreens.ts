import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { lazyScreen } from '@/navigation/lazyScreen';

export interface FlowScreen {
  name: string;
  component: ComponentType;
  options?: NativeStackNavigationOptions;
}

const noHeader: NativeStackNavigationOptions = { headerShown: false };
const noWayBack: NativeStackNavigationOptions = { headerShown: false, gestureEnabled: false };

/** The screens that follow the choice screen. */
export const authScreens = {
  help: {
    name: 'GetHelpScreen',
    component: lazyScreen(() => import('@/screens/help/GetHelpScreen'), 'GetHelpScreen'),
  },
  magazine: {
    name: 'MagazineView',
    component: lazyScreen(() => import('@/screens/magazine/MagazineViewStack'), 'MagazineViewStack'),
    options: noHeader,
  },
  confirmation: {
    name: 'AccountConfirmation',
    component: lazyScreen(
      () => import('../onboarding/AccountConfirmationScreen'),
      'AccountConfirmationScreen',
    ),
    options: noWayBack,
  },
  join: {
    name: 'Join',
    component: lazyScreen(() => import('../join/JoinStack'), 'JoinStack'),
    options: noHeader,
  },
  signIn: {
    name: 'SignIn',
    component: lazyScreen(() => import('../signIn/SignInStack'), 'SignInStack'),
    options: noHeader,
  },
  camperType: {
    name: 'CamperType',
    component: lazyScreen(() => import('../onboarding/CamperTypeScreen'), 'CamperTypeScreen'),
    options: noWayBack,
  },
} satisfies Record<string, FlowScreen>;
