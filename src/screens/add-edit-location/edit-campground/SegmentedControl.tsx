import { ScaledStyleSheet, Text, View } from '@/components';
import { SegmentedControl as PlatformSegmentedControl } from '@/platform/segmentedControl';

interface Props {
  id: string;
  label: string;
  options: string[];
  /** The index of the chosen option. */
  defaultValue: number;
  setValue(index: number, id: string): void;
}

export const SegmentedControl = ({ id, label, options, defaultValue, setValue }: Props) => (
  <View.Row flex={1} alignItems="center">
    <Text.Body style={styles.label}>{label}</Text.Body>
    <View style={styles.control}>
      <PlatformSegmentedControl
        testID={`${id}_segmented_control`}
        accessibilityLabel={label}
        segments={options}
        selectedIndex={defaultValue}
        onChange={(index) => setValue(index, id)}
        fontStyle={font}
        style={styles.segments}
      />
    </View>
  </View.Row>
);

const styles = ScaledStyleSheet.create({
  label: { flex: 1, marginRight: '@medium' },
  control: { flex: 2 },
  segments: { minHeight: '24@vs' },
  font: { color: '$colors-baseBrown', fontFamily: 'Montserrat-Medium', fontSize: 14, fontWeight: '500' },
});
const font = styles.font as { color: string; fontFamily: string; fontSize: number; fontWeight: '500' };
