import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useCallback, useMemo, useRef, useState } from 'react';

/** A sheet that is drawn when it is first asked for: a screen opens faster without it. */
export function useSheetOnDemand() {
  const ref = useRef<BottomSheetModal>(null);
  const [isWanted, setIsWanted] = useState(false);
  const isAwaited = useRef(false);

  /** For the sheet, which rises as soon as it stands. It renews its handle at times. */
  const sheetRef = useCallback((sheet: BottomSheetModal | null) => {
    ref.current = sheet;
    if (!sheet || !isAwaited.current) return;
    isAwaited.current = false;
    sheet.present();
  }, []);
  const controls = useMemo(
    () => ({
      present() {
        if (ref.current) return ref.current.present();
        isAwaited.current = true;
        setIsWanted(true);
      },
      dismiss() {
        isAwaited.current = false;
        ref.current?.dismiss();
      },
    }),
    [],
  );
  return { isWanted, sheetRef, ref, ...controls };
}
