import { ScaledStyleSheet, Text, View } from '@/components';

/** The kind of network, such as 5G. */
export function NetworkGenerationBadge({ generation }: { generation: string }) {
  return (
    <View style={styles.badge}>
      <Text.BodyTinyBold fontColor="$colors-baseGray" textAlign="center">
        {generation}
      </Text.BodyTinyBold>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  badge: {
    marginLeft: 6,
    paddingHorizontal: 3,
    borderWidth: 1,
    borderColor: '$colors-baseGray',
    borderRadius: 5,
  },
});
