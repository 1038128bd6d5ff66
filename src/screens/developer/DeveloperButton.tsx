/*
 * Draws a primary button with a white label; the wrapper around onPress keeps the press event from
 * reaching the handler as an argument.
 */
import { Button, Text } from '@/components';

interface Props {
  label: string;
  eventID: string;
  onPress(): unknown;
}

export function DeveloperButton({ label, eventID, onPress }: Props) {
  return (
    <Button.Primary eventID={eventID} onPress={() => onPress()}>
      <Text.CtaButton fontColor="$colors-baseWhite">{label}</Text.CtaButton>
    </Button.Primary>
  );
}
