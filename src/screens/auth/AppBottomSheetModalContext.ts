import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { createContext, type RefCallback, type RefObject, useContext } from 'react';

export interface AuthModalData {
  initialScreen?: string;
  referralScreen?: string;
}

export interface AppBottomSheetModal {
  /** Taken by the sheet, which is only drawn once it is wanted. */
  bottomSheetModalRef?: RefCallback<BottomSheetModal<AuthModalData>>;
  isSheetWanted?: boolean;
  bottomSheetNavigationRef?: RefObject<NavigationContainerRef<ParamListBase> | null>;
  authModalActions?: {
    present(data?: AuthModalData): void;
    dismiss(): void;
  };
}

/** The handle of the app-wide sign-in sheet; empty while there is none. */
export const AppBottomSheetModalContext = createContext<AppBottomSheetModal>({});

export const useAppBottomSheetModalContext = () => useContext(AppBottomSheetModalContext);
