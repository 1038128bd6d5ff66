import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetScrollView,
  BottomSheetTextInput,
} from '@gorhom/bottom-sheet';
import { type Ref, useCallback, useEffect, useImperativeHandle, useMemo, useRef } from 'react';
import { ReduceMotion } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { isAndroid, isWeb } from '@/utils/platform';
import { useComponentDimensions, useInsetsPadding } from '../hooks';
import { type PlatformInput, SheetInputContext } from '../input/SheetInputContext';
import { FrameWidth, useColumn } from '../scroll/column';
import { ScaledStyleSheet, shadows } from '../theme';
import { View } from '../view';
import type { BottomSheetOptions } from './BottomSheetContext';
import { SheetHeader } from './SheetHeader';
import { snapHeight } from './snapHeight';
import { useSheetFocus } from './useSheetFocus';

export interface SheetHandle {
  close(): void;
}

interface Props {
  ref: Ref<SheetHandle>;
  /** What the sheet shows; while there is nothing it stays closed. */
  options?: BottomSheetOptions;
  isPresented: boolean;
  onPresentedChange(isPresented: boolean): void;
  onClosed(): void;
}

const androidSpring = {
  damping: 500,
  stiffness: 500,
  mass: 3,
  overshootClamping: true,
  restDisplacementThreshold: 10,
  restSpeedThreshold: 10,
  reduceMotion: ReduceMotion.Never,
};

/** Browsers bring a focused field into view by themselves. */
const SheetInput = isWeb ? undefined : (BottomSheetTextInput as unknown as PlatformInput);

const RAISE_AGAIN_MS = 100;

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} accessibilityLabel="Close" />
);

/** The sheet of a `BottomSheetProvider`, as high as what it shows. */
export function Sheet({ ref, options, isPresented, onPresentedChange, onClosed }: Props) {
  const sheetRef = useRef<BottomSheet>(null);
  const [content, onContentLayout] = useComponentDimensions();
  const [header, onHeaderLayout] = useComponentDimensions();
  const column = useColumn();
  const { height: frameHeight } = useSafeAreaFrame();
  const { bottom: bottomPadding } = useInsetsPadding();

  // Where the sheet was last sent: only one that was asked to rise and has not begun to is asked again.
  const motion = useRef<'asked' | 'up' | 'down'>('down');
  const close = useCallback(() => {
    motion.current = 'down';
    sheetRef.current?.close();
  }, []);
  useImperativeHandle(ref, () => ({ close }), [close]);
  const focusRef = useSheetFocus(isPresented, close);

  // Until it has measured itself the sheet ignores the call, so it is asked again until it rises.
  useEffect(() => {
    if (!options) return;
    const raise = () => sheetRef.current?.snapToIndex(0);
    if (motion.current === 'down') motion.current = 'asked';
    raise();
    const timer = setInterval(() => {
      if (motion.current === 'asked') raise();
      else clearInterval(timer);
    }, RAISE_AGAIN_MS);
    return () => clearInterval(timer);
  }, [options]);

  const snapPoints = useMemo(
    () => [
      snapHeight({ contentHeight: content.height, headerHeight: header.height, frameHeight, bottomPadding }),
    ],
    [content.height, header.height, frameHeight, bottomPadding],
  );
  const renderHeader = useCallback(
    () => <SheetHeader options={options} onLayout={onHeaderLayout} dismiss={close} />,
    [options, onHeaderLayout, close],
  );

  const onAnimate = (_from: number, to: number) => {
    if (to !== -1) motion.current = 'up';
    else if (motion.current === 'up') motion.current = 'down';
  };
  const onChange = (index: number) => {
    onAnimate(index, index);
    onPresentedChange(index !== -1);
    if (index !== -1) options?.onShow?.();
  };

  const body = (
    <SheetInputContext value={SheetInput}>
      <FrameWidth width={column.width}>{options?.content(content.height, onContentLayout)}</FrameWidth>
    </SheetInputContext>
  );
  return (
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
      onClose={onClosed}
      // Closed, its shadow would still show along the bottom edge.
      style={[{ marginHorizontal: column.margin }, options && styles.sheet]}
      // A sheet that is one accessible element would hide its content from screen readers.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
    >
      {options?.contentContainsScrollView ? (
        <View setRef={focusRef} tabIndex={-1} style={styles.body}>
          {body}
        </View>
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
  );
}

const styles = ScaledStyleSheet.create({
  // Holds the keyboard's focus while no control does.
  body: { flex: 1, outlineStyle: 'none' },
  content: { width: '100%', outlineStyle: 'none' },
  sheet: shadows.footer,
});
