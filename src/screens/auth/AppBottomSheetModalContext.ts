import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { createContext, type RefObject, useContext } from 'react';

export interface AuthModalData {
  initialScreen?: string;
  referralScreen?: string;
}

export interface AppBottomSheetModal {
  bottomSheetModalRef?: RefObject<BottomSheetModal<AuthModalData> | null>;
  bottomSheetNavigationRef?: RefObject<NavigationContainerRef<ParamListBase> | null>;
  authModalActions?: {
    present(data?: AuthModalData): void;
    dismiss(): void;
  };
}

/** The handle of the app-wide sign-in sheet; empty while there is none. */
export const AppBottomSheetModalContext = createContext<AppBottomSheetModal>({});

export const useAppBottomSheetModalContext = () => useContext(AppBottomSheetModalContext);
