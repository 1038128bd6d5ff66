import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { createContext, type RefObject } from 'react';
import type { RedirectParams } from './exits/RedirectParams';

/** How the sign-in flow was entered; without a method it was simply opened. */
export type EntryMethod =
  | 'useAuthProtectedRoute'
  | 'useAuthProtectedCallback'
  | 'firstAppOpenCloseSignUpPrompt'
  | 'firstAppOpenNewUser';

/** Where a screen of the sign-in flow runs, how the flow was entered and where it leads. */
export interface AuthActionContextValue {
  /** The screen runs inside the app-wide sign-in sheet. */
  isModal?: boolean;
  /** The app's own navigation, behind the sheet. */
  appNavigationRef?: RefObject<NavigationContainerRef<ParamListBase> | null>;
  initialScreen?: string;
  referralScreen?: string;
  /** Being signed in is enough: the flow asks for no camper type and leaves moving on to the gate. */
  onlyCheckAuth?: boolean;
  entryMethod?: EntryMethod;
  setEntryMethod?(method: EntryMethod): void;
  redirectParams?: RedirectParams;
  setRedirectParams?(params?: RedirectParams): void;
}

/** Empty outside the sign-in flow. */
export const AuthActionContext = createContext<AuthActionContextValue>({});
