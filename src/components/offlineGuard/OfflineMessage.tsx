import { Button } from '../button';
import { Image } from '../image';
import { Text } from '../text';
import { View } from '../view';

interface OfflineMessageProps {
  text: string;
  /** Without a button where the app goes on by itself. */
  buttonLabel?: string;
  eventID?: string;
  onRetry?(): void;
}

/** Says that the device is offline, and what that means here. */
export function OfflineMessage({ text, buttonLabel, eventID, onRetry }: OfflineMessageProps) {
  return (
    <View.Column alignItems="center">
      <Image
        uri="offline"
        width={150}
        height={150}
        disableDimensionScaling
        resizeMode="contain"
        marginBottom="medium"
      />
      <Text.Title marginBottom="medium">You're Offline</Text.Title>
      <Text.Body textAlign="center" marginBottom="mediumLarge">
        {text}
      </Text.Body>
      {onRetry && (
        <Button.Primary fullWidth eventID={eventID} onPress={onRetry}>
          <Text.CtaButton fontColor="$colors-baseWhite">{buttonLabel}</Text.CtaButton>
        </Button.Primary>
      )}
    </View.Column>
  );
}
