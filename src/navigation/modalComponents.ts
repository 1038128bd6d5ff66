import type { ComponentType } from 'react';
import { lazyScreen } from './lazyScreen';

/** The screens of the modal stack by route name. */
export const modalComponents: Record<string, ComponentType<never>> = {
  AutocompleteScreen: lazyScreen(() => import('@/map/autocomplete/AutocompleteScreen'), 'AutocompleteScreen'),
  Join: lazyScreen(() => import('@/screens/auth/join/JoinStack'), 'JoinStack'),
  SearchFilters: lazyScreen(
    () => import('@/screens/search/filters/SearchFiltersRoute'),
    'SearchFiltersRoute',
  ),
  SignIn: lazyScreen(() => import('@/screens/auth/signIn/SignInStack'), 'SignInStack'),
  Select: lazyScreen(() => import('./select/SelectScreen'), 'SelectScreen'),
  AuthActions: lazyScreen(() => import('@/screens/auth/flow'), 'AuthActionsScreen'),
};
