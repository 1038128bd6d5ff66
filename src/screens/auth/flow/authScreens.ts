import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { lazyComponent } from '@/components/lazyComponent';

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
    component: lazyComponent(() => import('@/screens/help/GetHelpScreen'), 'GetHelpScreen'),
  },
  magazine: {
    name: 'MagazineView',
    component: lazyComponent(() => import('@/screens/magazine/MagazineViewStack'), 'MagazineViewStack'),
    options: noHeader,
  },
  confirmation: {
    name: 'AccountConfirmation',
    component: lazyComponent(
      () => import('../onboarding/AccountConfirmationScreen'),
      'AccountConfirmationScreen',
    ),
    options: noWayBack,
  },
  join: {
    name: 'Join',
    component: lazyComponent(() => import('../join/JoinStack'), 'JoinStack'),
    options: noHeader,
  },
  signIn: {
    name: 'SignIn',
    component: lazyComponent(() => import('../signIn/SignInStack'), 'SignInStack'),
    options: noHeader,
  },
  camperType: {
    name: 'CamperType',
    component: lazyComponent(() => import('../onboarding/CamperTypeScreen'), 'CamperTypeScreen'),
    options: noWayBack,
  },
} satisfies Record<string, FlowScreen>;
