import { type PropsWithChildren, useEffect, useState } from 'react';
import { SafeAreaFrameContext, useSafeAreaFrame } from 'react-native-safe-area-context';
import { updateSafeAreaFrame, updateStyleSheetDimensions } from '@/components/theme';
import { isWeb } from '@/utils/platform';

/** In the browser the library measures at load only, so a turned phone would keep its old width. */
function useFrame() {
  const measured = useSafeAreaFrame();
  const [frame, setFrame] = useState(measured);
  useEffect(() => {
    if (!isWeb) return;
    const measure = () => {
      const { offsetWidth: width, offsetHeight: height } = document.documentElement;
      setFrame((last) =>
        last.width === width && last.height === height ? last : { x: 0, y: 0, width, height },
      );
    };
    measure();
    window.addEventListener('resize', measure);
    return () => window.removeEventListener('resize', measure);
  }, []);
  return isWeb ? frame : measured;
}

/** Tells everybody, the style sheets too, how large the screen is now. */
export function SafeAreaFrameBridge({ children }: PropsWithChildren) {
  const frame = useFrame();
  // Before the children are drawn: they scale by it.
  updateSafeAreaFrame(frame);
  // A browser tells of its new width only after this has been drawn.
  if (isWeb) updateStyleSheetDimensions({ window: frame });
  return <SafeAreaFrameContext value={frame}>{children}</SafeAreaFrameContext>;
}
