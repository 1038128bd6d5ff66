import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { ScaledStyleSheet, SheetTitle, View } from '@/components';
import { Backdrop } from '@/components/bottomSheet/Backdrop';
import { ModalSheet } from '@/components/bottomSheet/ModalSheet';
import { RadioButton } from '@/components/form/fields/RadioButton';

export interface SortListHandle {
  /** 0 opens the drawer, 1 closes it. */
  snapToPoint(index: number): void;
}

interface SortListProps {
  sortListRef: Ref<SortListHandle>;
  sortOptions: { key: string; value: string }[];
  selectedOption?: string;
  onSelect(key: string): void;
  /** The part of the screen that the open drawer covers. */
  topSnapScreenPercentage?: number;
}

/** Chooses the order of a list, in a drawer over the whole screen. */
export function SortList({
  sortListRef,
  sortOptions,
  selectedOption,
  onSelect,
  topSnapScreenPercentage = 0.75,
}: SortListProps) {
  const { height } = useSafeAreaFrame();
  const sheet = useRef<BottomSheetModal>(null);
  const close = () => sheet.current?.dismiss();
  useImperativeHandle(
    sortListRef,
    () => ({
      snapToPoint: (index) => (index === 0 ? sheet.current?.present() : sheet.current?.dismiss()),
    }),
    [],
  );
  const choose = (key: string) => {
    onSelect(key);
    close();
  };
  return (
    <ModalSheet
      ref={sheet}
      snapPoints={[height * topSnapScreenPercentage]}
      backdropComponent={Backdrop}
      handleIndicatorStyle={styles.handle}
    >
      <SheetTitle title="List Options" closeID="sort_close" onClose={close} />
      <View style={styles.rows}>
        {sortOptions.map(({ key, value }) => (
          <RadioButton key={key} id={key} eventID="sort" selected={key === selectedOption} onPress={choose}>
            <View.Row flex justifyContent="space-between" alignItems="center" paddingVertical="mediumSmall">
              <RadioButton.Label label={value} />
              <RadioButton.Selected selected={key === selectedOption} />
            </View.Row>
          </RadioButton>
        ))}
      </View>
    </ModalSheet>
  );
}

const styles = ScaledStyleSheet.create({
  handle: { backgroundColor: '$colors-baseGrayLight' },
  rows: {
    width: '100%',
    maxWidth: '@tabletConstraint',
    alignSelf: 'center',
    paddingHorizontal: '@mediumLarge',
    paddingTop: '@base',
  },
});
