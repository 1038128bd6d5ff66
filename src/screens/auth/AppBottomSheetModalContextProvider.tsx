import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { type ReactNode, useCallback, useMemo, useRef, useState } from 'react';
import {
  type AppBottomSheetModal,
  AppBottomSheetModalContext,
  type AuthModalData,
} from './AppBottomSheetModalContext';

type Sheet = BottomSheetModal<AuthModalData>;

export function AppBottomSheetModalContextProvider({ children }: { children: ReactNode }) {
  const sheet = useRef<Sheet>(null);
  const bottomSheetNavigationRef = useRef<NavigationContainerRef<ParamListBase>>(null);
  const latestData = useRef<AuthModalData>({});
  const [isSheetWanted, setIsSheetWanted] = useState(false);
  const isWaiting = useRef(false);

  // The sheet is drawn when it is first asked for, and rises as soon as it stands.
  const bottomSheetModalRef = useCallback((next: Sheet | null) => {
    sheet.current = next;
    if (!next || !isWaiting.current) return;
    isWaiting.current = false;
    next.present(latestData.current);
  }, []);

  const authModalActions = useMemo<AppBottomSheetModal['authModalActions']>(
    () => ({
      present(data = latestData.current) {
        latestData.current = data;
        if (sheet.current) return sheet.current.present(data);
        isWaiting.current = true;
        setIsSheetWanted(true);
      },
      dismiss() {
        isWaiting.current = false;
        sheet.current?.dismiss();
      },
    }),
    [],
  );
  const value = useMemo(
    () => ({ bottomSheetModalRef, bottomSheetNavigationRef, authModalActions, isSheetWanted }),
    [bottomSheetModalRef, authModalActions, isSheetWanted],
  );
  return <AppBottomSheetModalContext value={value}>{children}</AppBottomSheetModalContext>;
}
