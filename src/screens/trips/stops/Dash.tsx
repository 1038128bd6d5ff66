import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ScaledStyleSheet, scaleParser, standardsParser, View } from '@/components';

interface Props {
  /** Length of the line. */
  height: number;
  style?: StyleProp<ViewStyle>;
}

const Dashes = memo(({ count }: { count: number }) =>
  Array.from({ length: count }, (_, index) => <View key={index} style={styles.dash} />),
);

/** A dashed line downwards. */
export function Dash({ height, style }: Props) {
  const step = standardsParser('base', true) + scaleParser('4.5@vs');
  const count = Math.max(0, Math.ceil(height / step));
  return (
    <View style={[styles.line, style]}>
      <Dashes count={count} />
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  line: { position: 'absolute', alignItems: 'center', alignSelf: 'center' },
  dash: {
    width: '2@mvs',
    height: '@base',
    marginBottom: '4.5@vs',
    borderRadius: '@borderRadiusSmall',
    backgroundColor: '$colors-baseBlue',
  },
});
