import type { ComponentType } from 'react';
import { isProduction } from '@/store/devOverrides/devOverridesSlice';
import { lazyScreen } from './lazyScreen';
import { Native } from './Native';
import { AppBottomTabs } from './tabs/AppBottomTabs';

const developerComponents = (): Record<string, ComponentType<never>> => ({
  ComponentGallery: lazyScreen(
    () => import('@/screens/developer/ComponentGalleryScreen'),
    'ComponentGalleryScreen',
  ),
  FormGallery: lazyScreen(() => import('@/screens/developer/gallery/FormGalleryScreen'), 'FormGalleryScreen'),
  PlatformLog: lazyScreen(() => import('@/screens/developer/PlatformLogScreen'), 'PlatformLogScreen'),
  SentryDevActions: lazyScreen(
    () => import('@/screens/developer/SentryDevActionsScreen'),
    'SentryDevActionsScreen',
  ),
  MarketingPageTesting: lazyScreen(
    () => import('@/screens/developer/MarketingPageTestingScreen'),
    'MarketingPageTestingScreen',
  ),
});

/** The screens of the root stack by route name. */
export const rootComponents: Record<string, ComponentType<never>> = {
  Root: AppBottomTabs,
  NativeStack: Native,
  MagazineView: lazyScreen(() => import('@/screens/magazine/MagazineViewStack'), 'MagazineViewStack'),
  ChangePassword: lazyScreen(
    () => import('@/screens/auth/changePassword/ChangePasswordStack'),
    'ChangePasswordStack',
  ),
  ResetPassword: lazyScreen(() => import('@/screens/auth/recovery/ResetPasswordStack'), 'ResetPasswordStack'),
  EditProfile: lazyScreen(() => import('@/screens/auth/editProfile/EditProfileStack'), 'EditProfileStack'),
  Feedback: lazyScreen(() => import('@/screens/auth/feedback/FeedbackStack'), 'FeedbackStack'),
  Join: lazyScreen(() => import('@/screens/auth/join/JoinStack'), 'JoinStack'),
  SignIn: lazyScreen(() => import('@/screens/auth/signIn/SignInStack'), 'SignInStack'),
  Select: lazyScreen(() => import('./select/SelectStack'), 'SelectStack'),
  EditReview: lazyScreen(() => import('@/screens/review/EditReviewStack'), 'EditReviewStack'),
  MainCampgroundDetails: lazyScreen(
    () => import('@/screens/campground/CampgroundDetailsStack'),
    'CampgroundDetailsStack',
  ),
  SelectDateRange: lazyScreen(
    () => import('@/screens/search/dateRange/SelectDateRangeStack'),
    'SelectDateRangeStack',
  ),
  AuthActions: lazyScreen(() => import('@/screens/auth/flow'), 'AuthActionsNavigator'),

  DevOverrides: lazyScreen(() => import('@/screens/developer/DevOverrides'), 'DevOverrides'),
  ...(isProduction() ? {} : developerComponents()),
};
