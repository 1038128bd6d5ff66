import { Button } from '@/components/button';
import { Icon } from '@/components/icon';
import { Image } from '@/components/image';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import { Logo } from '@/navigation/Logo';
import { restartApp } from '@/platform/restart';

export function ErrorScreen({ error }: { error: Error }) {
  return (
    <View.Column
      flex={1}
      alignItems="center"
      justifyContent="center"
      backgroundColor="$colors-baseWhite"
      paddingHorizontal="mediumLarge"
    >
      <Logo type="brownText" />
      <Text.Mega marginTop="large" marginBottom="medium">
        Uh-Oh!
      </Text.Mega>
      <Text.BodyLargeBold>Something has gone wrong.</Text.BodyLargeBold>
      <Text.BodyLarge textAlign="center">
        We’ve been notified of this error and are working to get things back on track as soon as possible.
      </Text.BodyLarge>
      <Button.Unstyled id="error_restart" eventID="error_restart" onPress={restartApp}>
        <View.Row alignItems="center" marginBottom="largeXLarge">
          <Text.CtaButton fontColor="$colors-interactionPrimary" marginRight="base">
            Restart
          </Text.CtaButton>
          <Icon icon="arrowRight" tintColor="$colors-interactionPrimary" size="medium" />
        </View.Row>
      </Button.Unstyled>
      <Image uri="quarvel_error" width={263} height={140} scaleVertically />
      {error.message ? (
        <Text.BodySmall fontColor="$colors-baseGrayLight" textAlign="center" paddingHorizontal="mediumLarge">
          Error: {error.message}
        </Text.BodySmall>
      ) : null}
    </View.Column>
  );
}
