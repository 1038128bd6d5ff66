import { createContext, useContext } from 'react';

interface AuthModalData {
  initialScreen?: string;
  referralScreen?: string;
}

export interface AppBottomSheetModal {
  authModalActions?: {
    present(data?: AuthModalData): void;
    dismiss(): void;
  };
}

/** The handle of the app-wide sign-in sheet; empty while there is none. */
export const AppBottomSheetModalContext = createContext<AppBottomSheetModal>({});

export const useAppBottomSheetModalContext = () => useContext(AppBottomSheetModalContext);
