import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import { type ReactNode, startTransition, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { ReduceMotion } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { isAndroid } from '@/utils/platform';
import { useComponentDimensions, useInsetsPadding } from '../hooks';
import { ScaledStyleSheet, shadows } from '../theme';
import { View } from '../view';
import { BottomSheetContext, type BottomSheetOptions } from './BottomSheetContext';
import { SheetHeader } from './SheetHeader';
import { snapHeight } from './snapHeight';
import { useSheetFocus } from './useSheetFocus';

const androidSpring = {
  damping: 500,
  stiffness: 500,
  mass: 3,
  overshootClamping: true,
  restDisplacementThreshold: 10,
  restSpeedThreshold: 10,
  reduceMotion: ReduceMotion.Never,
};

const RAISE_AGAIN_MS = 100;

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} accessibilityLabel="Close" />
);

/** Holds one sheet that any component below can fill and open through `useBottomSheet`. */
export function BottomSheetProvider({ children }: { children?: ReactNode }) {
  const sheetRef = useRef<BottomSheet>(null);
  const [options, setOptions] = useState<BottomSheetOptions>();
  const [isPresented, setIsPresented] = useState(false);
  const [isDrawn, setIsDrawn] = useState(false);
  const [content, onContentLayout] = useComponentDimensions();
  const [header, onHeaderLayout] = useComponentDimensions();
  const { height: frameHeight } = useSafeAreaFrame();
  const { bottom: bottomPadding } = useInsetsPadding();

  const show = useCallback(
    ({ contentContainsScrollView, handle = true, backdrop = false, ...others }: BottomSheetOptions) => {
      setOptions({
        ...others,
        contentContainsScrollView: Boolean(contentContainsScrollView),
        handle,
        backdrop,
      });
      setIsPresented(true);
    },
    [],
  );
  // Where the sheet was last sent: only one that was asked to rise and has not begun to is asked again.
  const motion = useRef<'asked' | 'up' | 'down'>('down');
  const dismiss = useCallback(() => {
    motion.current = 'down';
    sheetRef.current?.close();
  }, []);
  const controls = useMemo(() => ({ show, dismiss, isPresented }), [show, dismiss, isPresented]);
  const focusRef = useSheetFocus(isPresented, dismiss);

  // A closed sheet shows nothing: the screens come first.
  useEffect(() => startTransition(() => setIsDrawn(true)), []);
  // Until it has measured itself the sheet ignores the call, so it is asked again until it rises.
  useEffect(() => {
    if (!options || !isDrawn) return;
    const raise = () => sheetRef.current?.snapToIndex(0);
    if (motion.current === 'down') motion.current = 'asked';
    raise();
    const timer = setInterval(() => {
      if (motion.current === 'asked') raise();
      else clearInterval(timer);
    }, RAISE_AGAIN_MS);
    return () => clearInterval(timer);
  }, [options, isDrawn]);

  const snapPoints = useMemo(
    () => [
      snapHeight({ contentHeight: content.height, headerHeight: header.height, frameHeight, bottomPadding }),
    ],
    [content.height, header.height, frameHeight, bottomPadding],
  );
  const renderHeader = useCallback(
    () => <SheetHeader options={options} onLayout={onHeaderLayout} dismiss={dismiss} />,
    [options, onHeaderLayout, dismiss],
  );

  const onAnimate = (_from: number, to: number) => {
    if (to !== -1) motion.current = 'up';
    else if (motion.current === 'up') motion.current = 'down';
  };
  const onChange = (index: number) => {
    onAnimate(index, index);
    setIsPresented(index !== -1);
    if (index !== -1) options?.onShow?.();
  };

  const body = options?.content(content.height, onContentLayout);
  return (
    <GestureHandlerRootView style={styles.root}>
      <BottomSheetContext.Provider value={controls}>
        {children}
        {isDrawn && (
          <BottomSheet
            ref={sheetRef}
            index={-1}
            snapPoints={snapPoints}
            enableDynamicSizing={false}
            enablePanDownToClose
            keyboardBehavior="interactive"
            keyboardBlurBehavior="restore"
            animationConfigs={isAndroid ? androidSpring : undefined}
            handleComponent={renderHeader}
            backdropComponent={options?.backdrop ? Backdrop : undefined}
            onAnimate={onAnimate}
            onChange={onChange}
            onClose={() => setOptions(undefined)}
            // Closed, its shadow would still show along the bottom edge.
            style={options && styles.sheet}
            // A sheet that is one accessible element would hide its content from screen readers.
            accessible={false}
            accessibilityRole={null}
            accessibilityLabel={null}
          >
            {options?.contentContainsScrollView ? (
              body
            ) : (
              <BottomSheetScrollView
                bounces={false}
                keyboardShouldPersistTaps="handled"
                style={{ height: content.height + bottomPadding }}
              >
                <View
                  setRef={focusRef}
                  tabIndex={-1}
                  onLayout={onContentLayout}
                  style={[styles.content, { paddingBottom: bottomPadding }]}
                >
                  {body}
                </View>
              </BottomSheetScrollView>
            )}
          </BottomSheet>
        )}
      </BottomSheetContext.Provider>
    </GestureHandlerRootView>
  );
}

const styles = ScaledStyleSheet.create({
  root: { flex: 1 },
  content: { width: '100%' },
  sheet: shadows.footer,
});
