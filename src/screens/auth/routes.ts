import type { ScreenMode } from '@/components/hooks';
import { lazyComponent } from '@/components/lazyComponent';
import { defineRoutes, noHeader } from '@/navigation/routes';
import type { User } from '@/store/models/resources';
import type { EntryMethod } from './AuthActionContext';
import type { AuthRouteParams } from './exits/getAuthExit';

interface FlowParams extends AuthRouteParams {
  screenMode?: ScreenMode;
  screenModeOverride?: ScreenMode;
  entryMethod?: EntryMethod;
  firstAppOpenCloseSignUpPrompt?: boolean;
  disableAndroidBack?: boolean;
}

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    AuthActions: FlowParams;
    SignIn: FlowParams;
    Join: FlowParams;
    ChangePassword: object;
    ResetPassword: { email: string; reset_password_token: string };
    EditProfile: { focusCamperType?: boolean };
    Feedback: object;

    AccountConfirmation: AuthRouteParams;
    CamperType: AuthRouteParams;
    ForgotPassword: object;
    ForgotPasswordSuccess: object;
    ResetPasswordSuccess: object;
    ForcedAuthActions: object;
    ForcedJoin: { user?: User; hidePersonalFields?: boolean };
    ForcedSignIn: object;
  }
}

const noWayBack = { ...noHeader, gestureEnabled: false };

export const authRoutes = defineRoutes({
  AuthActions: {
    title: 'Sign In',
    component: lazyComponent(() => import('./flow'), 'AuthActionsNavigator'),
    modal: { component: lazyComponent(() => import('./flow'), 'AuthActionsScreen') },
  },
  SignIn: {
    title: 'Sign In',
    component: lazyComponent(() => import('./signIn/SignInStack'), 'SignInStack'),
    options: noHeader,
  },
  Join: {
    title: 'Join',
    component: lazyComponent(() => import('./join/JoinStack'), 'JoinStack'),
    options: noHeader,
  },
  AccountConfirmation: {
    title: 'Welcome',
    component: lazyComponent(
      () => import('./onboarding/AccountConfirmationScreen'),
      'AccountConfirmationScreen',
    ),
    options: noWayBack,
  },
  CamperType: {
    title: 'Camper Type',
    component: lazyComponent(() => import('./onboarding/CamperTypeScreen'), 'CamperTypeScreen'),
    options: noWayBack,
  },
  ChangePassword: {
    title: 'Change Password',
    component: lazyComponent(() => import('./changePassword/ChangePasswordStack'), 'ChangePasswordStack'),
  },
  ResetPassword: {
    title: 'Reset Password',
    component: lazyComponent(() => import('./recovery/ResetPasswordStack'), 'ResetPasswordStack'),
    link: { screens: { ResetPassword: 'password-reset/:email/:reset_password_token' } },
  },
  EditProfile: {
    title: 'Edit Profile',
    component: lazyComponent(() => import('./editProfile/EditProfileStack'), 'EditProfileStack'),
  },
  Feedback: {
    title: 'Feedback',
    component: lazyComponent(() => import('./feedback/FeedbackStack'), 'FeedbackStack'),
    options: { presentation: 'fullScreenModal' },
  },
});
