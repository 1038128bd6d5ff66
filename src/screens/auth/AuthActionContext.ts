import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { createContext, type RefObject } from 'react';

/** Where a screen of the sign-in flow runs, how the flow was entered and where it leads. */
export interface AuthActionContextValue {
  /** The screen runs inside the app-wide sign-in sheet. */
  isModal?: boolean;
  /** The app's own navigation, behind the sheet. */
  appNavigationRef?: RefObject<NavigationContainerRef<ParamListBase> | null>;
  initialScreen?: string;
  referralScreen?: string;
  onlyCheckAuth?: boolean;
  entryMethod?: string;
  setEntryMethod?(method: string): void;
  redirectParams?: object;
  setRedirectParams?(params?: object): void;
}

/** Empty outside the sign-in flow. */
export const AuthActionContext = createContext<AuthActionContextValue>({});
