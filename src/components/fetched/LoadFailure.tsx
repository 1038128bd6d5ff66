import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';
import { Button } from '../button';
import { OfflineMessage } from '../offlineGuard/OfflineMessage';
import { Text } from '../text';
import { View } from '../view';

export interface LoadFailureProps {
  /** What is missing, such as “The reviews couldn’t be loaded.” */
  text?: string;
  onRetry(): void;
  /** Leaves out the picture of the offline message. */
  isSmall?: boolean;
}

const offlineText = 'This isn’t on your device. It will load when you’re back online.';

/** Stands in the place of what could not be loaded. */
export function LoadFailure({ text = 'This couldn’t be loaded.', onRetry, isSmall }: LoadFailureProps) {
  const isOffline = useAppSelector(selectIsOffline);
  if (isOffline && !isSmall)
    return (
      <OfflineMessage text={offlineText} buttonLabel="Try again" eventID="load_retry" onRetry={onRetry} />
    );
  return (
    <View.Column alignItems="center" gap="medium">
      <Text.Body textAlign="center">{isOffline ? 'You’re offline.' : text}</Text.Body>
      <Button.Primary eventID="load_retry" onPress={onRetry}>
        <Text.CtaButton fontColor="$colors-baseWhite">Try again</Text.CtaButton>
      </Button.Primary>
    </View.Column>
  );
}

/** The same in one line, below what has been loaded or inside a page. */
export function LoadFailureLine({ text = 'This couldn’t be loaded.', onRetry }: LoadFailureProps) {
  const isOffline = useAppSelector(selectIsOffline);
  return (
    <View.Row alignItems="center" justifyContent="center" gap="base">
      <Text.BodySmall fontColor="$colors-baseGray" flexShrink>
        {isOffline ? 'You’re offline.' : text}
      </Text.BodySmall>
      <Button.Unstyled eventID="load_retry" onPress={onRetry}>
        <Text.CtaButton fontColor="$colors-interactionPrimary">Try again</Text.CtaButton>
      </Button.Unstyled>
    </View.Row>
  );
}
