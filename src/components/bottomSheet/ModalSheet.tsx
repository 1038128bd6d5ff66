import { BottomSheetModal, type BottomSheetModalProps, BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { Portal } from '@gorhom/portal';
import type { Ref } from 'react';

type Props<Data> = Omit<BottomSheetModalProps<Data>, 'ref'> & { ref?: Ref<BottomSheetModal<Data>> };

/** A sheet above the whole app, tab bar included, opened through its handle. It stands outside every screen. */
export function ModalSheet<Data = unknown>(props: Props<Data>) {
  return (
    <Portal>
      <BottomSheetModalProvider>
        <BottomSheetModal<Data>
          enableDynamicSizing={false}
          // A sheet that is one accessible element would hide its content from screen readers.
          accessible={false}
          accessibilityRole={null}
          accessibilityLabel={null}
          {...props}
        />
      </BottomSheetModalProvider>
    </Portal>
  );
}
