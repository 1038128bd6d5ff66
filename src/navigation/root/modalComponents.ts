import type { ComponentType } from 'react';
import { lazyComponent } from '@/components/lazyComponent';

/** The screens of the modal stack by route name. */
export const modalComponents: Record<string, ComponentType<never>> = {
  AutocompleteScreen: lazyComponent(
    () => import('@/map/autocomplete/AutocompleteScreen'),
    'AutocompleteScreen',
  ),
  Join: lazyComponent(() => import('@/screens/auth/join/JoinStack'), 'JoinStack'),
  SearchFilters: lazyComponent(
    () => import('@/screens/search/filters/SearchFiltersRoute'),
    'SearchFiltersRoute',
  ),
  SignIn: lazyComponent(() => import('@/screens/auth/signIn/SignInStack'), 'SignInStack'),
  Select: lazyComponent(() => import('./select/SelectScreen'), 'SelectScreen'),
  AuthActions: lazyComponent(() => import('@/screens/auth/flow'), 'AuthActionsScreen'),
};
