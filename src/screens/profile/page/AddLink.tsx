/*
 * Draws a plus icon and a label as one pressable row, with the event and the action supplied by
 * the caller.
 */
import { Button, Icon, ScaledStyleSheet, Text, View } from '@/components';

interface Props {
  label: string;
  eventID: string;
  onPress(): unknown;
}

/** The way to adding something of one's own. */
export const AddLink = ({ label, eventID, onPress }: Props) => (
  <Button.Unstyled eventID={eventID} onPress={onPress} style={styles.link}>
    <View.Row alignItems="center" gap="base">
      <Icon icon="plus" size="mediumSmall" tintColor="$colors-interactionPrimary" />
      <Text.CtaAction fontColor="$colors-interactionPrimary">{label}</Text.CtaAction>
    </View.Row>
  </Button.Unstyled>
);

/**
 * In a column, flex-start keeps the pressable as narrow as its content instead of letting it
 * stretch.
 */
const styles = ScaledStyleSheet.create({
  link: { alignSelf: 'flex-start', marginTop: '@base', paddingHorizontal: 0 },
});
