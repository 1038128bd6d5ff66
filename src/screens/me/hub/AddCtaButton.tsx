import { Button, Icon, Text, View } from '@/components';

interface Props {
  text: string;
  eventId: string;
  outlined?: boolean;
  onPress(): unknown;
}

export function AddCtaButton({ text, eventId, outlined, onPress }: Props) {
  const Variant = outlined ? Button.Outline : Button.Unstyled;
  return (
    <View.Column alignItems="center" marginTop="base" style={{ width: '100%' }}>
      <Variant eventID={eventId} fullWidth={outlined} onPress={() => onPress()}>
        <View.Row alignItems="center">
          <Icon icon="plus" size="mediumSmall" tintColor="$colors-interactionPrimary" />
          <Text.CtaButton marginLeft="small" fontColor="$colors-interactionPrimary">
            {text}
          </Text.CtaButton>
        </View.Row>
      </Variant>
    </View.Column>
  );
}
