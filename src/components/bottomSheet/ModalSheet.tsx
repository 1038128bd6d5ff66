import { BottomSheetModal, type BottomSheetModalProps, BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { Portal } from '@gorhom/portal';
import type { Ref } from 'react';
import { FrameWidth, useColumn } from '../scroll/column';

type Props<Data> = Omit<BottomSheetModalProps<Data>, 'ref'> & { ref?: Ref<BottomSheetModal<Data>> };

/** A sheet above the whole app, tab bar included, opened through its handle. It stands outside every screen. */
export function ModalSheet<Data = unknown>(props: Props<Data>) {
  const { width, margin } = useColumn();
  return (
    <Portal>
      <FrameWidth width={width}>
        <BottomSheetModalProvider>
          <BottomSheetModal<Data>
            style={{ marginHorizontal: margin }}
            enableDynamicSizing={false}
            // A sheet that is one accessible element would hide its content from screen readers.
            accessible={false}
            accessibilityRole={null}
            accessibilityLabel={null}
            {...props}
          />
        </BottomSheetModalProvider>
      </FrameWidth>
    </Portal>
  );
}
