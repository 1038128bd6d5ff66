import { BottomSheetBackdrop, type BottomSheetBackdropProps, BottomSheetModal } from '@gorhom/bottom-sheet';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { Icon, ScaledStyleSheet, Text, View } from '@/components';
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

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} accessibilityLabel="Close" />
);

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
    <BottomSheetModal
      ref={sheet}
      snapPoints={[height * topSnapScreenPercentage]}
      enableDynamicSizing={false}
      backdropComponent={Backdrop}
      handleIndicatorStyle={styles.handle}
      // A sheet that is one accessible element would hide its rows from screen readers.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
    >
      <View.Row justifyContent="center" alignItems="center" paddingBottom="medium">
        <Text.BodySemiBold accessibilityRole="header">List Options</Text.BodySemiBold>
        <Icon
          icon="close"
          size="mediumSmall"
          testID="sort_close"
          eventID="sort_close"
          accessibilityLabel="Close"
          onPress={close}
          containerStyle={styles.close}
        />
      </View.Row>
      <View.Divider />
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
    </BottomSheetModal>
  );
}

const styles = ScaledStyleSheet.create({
  handle: { backgroundColor: '$colors-baseGrayLight' },
  close: { position: 'absolute', right: '@medium' },
  rows: {
    width: '100%',
    maxWidth: '@tabletConstraint',
    alignSelf: 'center',
    paddingHorizontal: '@mediumLarge',
    paddingTop: '@base',
  },
});
