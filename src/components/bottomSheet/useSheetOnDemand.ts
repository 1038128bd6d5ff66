import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useCallback, useMemo, useRef, useState } from 'react';

/** A sheet that is drawn when it is first asked for: a screen opens faster without it. */
export function useSheetOnDemand() {
  const ref = useRef<BottomSheetModal>(null);
  const [isWanted, setIsWanted] = useState(false);

  /** For the sheet, which rises as soon as it stands. */
  const sheetRef = useCallback((sheet: BottomSheetModal | null) => {
    ref.current = sheet;
    sheet?.present();
  }, []);
  const controls = useMemo(
    () => ({
      present: () => (ref.current ? ref.current.present() : setIsWanted(true)),
      dismiss: () => ref.current?.dismiss(),
    }),
    [],
  );
  return { isWanted, sheetRef, ref, ...controls };
}
