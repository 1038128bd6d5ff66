import { ScaledStyleSheet, Text, View } from '@/components';

interface Props {
  /** "photo" sits on the lower edge of a picture. */
  type?: 'caption' | 'photo';
  label: string;
}

/** A short text on a picture. */
export function Caption({ type = 'caption', label }: Props) {
  return (
    <View style={[styles.box, type === 'photo' && styles.onEdge]}>
      <Text.BodySmall fontColor="$colors-baseWhite">{label}</Text.BodySmall>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: '@base',
    backgroundColor: '$colors-overlay',
    borderRadius: '@borderRadiusSmall',
  },
  onEdge: { paddingHorizontal: '@mediumLarge', borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
});
