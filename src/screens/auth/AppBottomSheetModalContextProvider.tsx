import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { type ReactNode, useMemo, useRef } from 'react';
import {
  type AppBottomSheetModal,
  AppBottomSheetModalContext,
  type AuthModalData,
} from './AppBottomSheetModalContext';

export function AppBottomSheetModalContextProvider({ children }: { children: ReactNode }) {
  const bottomSheetModalRef = useRef<BottomSheetModal<AuthModalData>>(null);
  const bottomSheetNavigationRef = useRef<NavigationContainerRef<ParamListBase>>(null);
  const latestData = useRef<AuthModalData>({});
  const value = useMemo<AppBottomSheetModal>(
    () => ({
      bottomSheetModalRef,
      bottomSheetNavigationRef,
      authModalActions: {
        present(data = latestData.current) {
          latestData.current = data;
          bottomSheetModalRef.current?.present(data);
        },
        dismiss: () => bottomSheetModalRef.current?.dismiss(),
      },
    }),
    [],
  );
  return <AppBottomSheetModalContext value={value}>{children}</AppBottomSheetModalContext>;
}
