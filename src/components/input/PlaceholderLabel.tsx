import { Text } from '../text';
import { ScaledStyleSheet, standardsParser } from '../theme';

/** Stands in for an empty Android field, to cut its hint with an ellipsis. */
export function PlaceholderLabel({ text, onPress }: { text?: string; onPress?(): void }) {
  return (
    <Text.BodySmall
      numberOfLines={1}
      ellipsizeMode="tail"
      fontColor="$colors-baseGray"
      marginLeft="base"
      marginRight="medium"
      onPress={onPress}
      style={styles.label}
    >
      {text}
    </Text.BodySmall>
  );
}

const styles = ScaledStyleSheet.create({
  label: {
    fontSize: 16,
    fontFamily: 'Montserrat-Medium',
    paddingVertical: standardsParser('base', false, 0.5),
    height: standardsParser('large', false, 0.5),
    flex: 1,
    alignSelf: 'stretch',
  },
});
