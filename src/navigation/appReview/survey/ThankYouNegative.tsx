import { Button, Image, Text, View } from '@/components';

const message =
  'We truly appreciate your input, and your suggestions play a major role in helping The Quarvel become more useful for more campers like you.';

export function ThankYouNegative({ close }: { close(): void }) {
  return (
    <View.Column alignItems="center" margin="mediumLarge">
      <Image
        uri="illustration_campsite_at_night"
        width={300}
        height={170}
        scaleVertically
        resizeMode="contain"
      />
      <Text.Title marginVertical="medium">Thanks for your feedback!</Text.Title>
      <Text.Body textAlign="center" marginBottom="mediumLarge">
        {message}
      </Text.Body>
      <Button.Primary fullWidth eventID="nps_survey_done" onPress={close}>
        <Text.CtaButton fontColor="$colors-baseWhite">Done</Text.CtaButton>
      </Button.Primary>
    </View.Column>
  );
}
