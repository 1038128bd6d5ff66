import type { LayoutChangeEvent } from 'react-native';
import { Icon } from '../icon';
import { Text } from '../text';
import { ScaledStyleSheet } from '../theme';
import { View } from '../view';
import type { BottomSheetOptions } from './BottomSheetContext';
import { BottomSheetToggle } from './BottomSheetToggle';
import { Handle } from './Handle';

interface Props {
  options?: BottomSheetOptions;
  onLayout(event: LayoutChangeEvent): void;
  dismiss(): void;
}

export function SheetHeader({ options, onLayout, dismiss }: Props) {
  const { handle, title, toggleSelector, countSelector } = options ?? {};
  return (
    <View.Column onLayout={onLayout}>
      {handle && <Handle />}
      {title ? (
        <>
          <View.Row marginTop="base" marginBottom="mediumSmall" justifyContent="center" alignItems="center">
            {toggleSelector && (
              <View style={styles.toggle}>
                <BottomSheetToggle toggleSelector={toggleSelector} countSelector={countSelector} />
              </View>
            )}
            <Text.BodySemiBold accessibilityRole="header">{title}</Text.BodySemiBold>
            <Icon icon="close" size="mediumSmall" onPress={dismiss} containerStyle={styles.close} />
          </View.Row>
          <View.Divider />
        </>
      ) : null}
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  close: { position: 'absolute', right: '@medium' },
  toggle: { position: 'absolute', left: '@medium', top: '-2@vs' },
});
