import type { ComponentType } from 'react';
import { lazyComponent } from '@/components/lazyComponent';
import { isProduction } from '@/store/devOverrides/devOverridesSlice';
import { Native } from './Native';
import { AppBottomTabs } from './tabs/AppBottomTabs';

const developerComponents = (): Record<string, ComponentType<never>> => ({
  ComponentGallery: lazyComponent(
    () => import('@/screens/developer/ComponentGalleryScreen'),
    'ComponentGalleryScreen',
  ),
  FormGallery: lazyComponent(
    () => import('@/screens/developer/gallery/FormGalleryScreen'),
    'FormGalleryScreen',
  ),
  PlatformLog: lazyComponent(() => import('@/screens/developer/PlatformLogScreen'), 'PlatformLogScreen'),
  SentryDevActions: lazyComponent(
    () => import('@/screens/developer/SentryDevActionsScreen'),
    'SentryDevActionsScreen',
  ),
  MarketingPageTesting: lazyComponent(
    () => import('@/screens/developer/MarketingPageTestingScreen'),
    'MarketingPageTestingScreen',
  ),
});

/** The screens of the root stack by route name. */
export const rootComponents: Record<string, ComponentType<never>> = {
  Root: AppBottomTabs,
  NativeStack: Native,
  MagazineView: lazyComponent(() => import('@/screens/magazine/MagazineViewStack'), 'MagazineViewStack'),
  ChangePassword: lazyComponent(
    () => import('@/screens/auth/changePassword/ChangePasswordStack'),
    'ChangePasswordStack',
  ),
  ResetPassword: lazyComponent(
    () => import('@/screens/auth/recovery/ResetPasswordStack'),
    'ResetPasswordStack',
  ),
  EditProfile: lazyComponent(() => import('@/screens/auth/editProfile/EditProfileStack'), 'EditProfileStack'),
  Feedback: lazyComponent(() => import('@/screens/auth/feedback/FeedbackStack'), 'FeedbackStack'),
  Join: lazyComponent(() => import('@/screens/auth/join/JoinStack'), 'JoinStack'),
  SignIn: lazyComponent(() => import('@/screens/auth/signIn/SignInStack'), 'SignInStack'),
  Select: lazyComponent(() => import('./select/SelectStack'), 'SelectStack'),
  EditReview: lazyComponent(() => import('@/screens/review/EditReviewStack'), 'EditReviewStack'),
  MainCampgroundDetails: lazyComponent(
    () => import('@/screens/campground/CampgroundDetailsStack'),
    'CampgroundDetailsStack',
  ),
  SelectDateRange: lazyComponent(
    () => import('@/screens/search/dateRange/SelectDateRangeStack'),
    'SelectDateRangeStack',
  ),
  AuthActions: lazyComponent(() => import('@/screens/auth/flow'), 'AuthActionsNavigator'),

  DevOverrides: lazyComponent(() => import('@/screens/developer/DevOverrides'), 'DevOverrides'),
  ...(isProduction() ? {} : developerComponents()),
};
