/*
 * Draws a step's main button and, if one is given, a plain button below it.
 */
import { Button, Text } from '@/components';

interface StepButton {
  label: string;
  eventID: string;
  loading?: boolean;
  onPress(): void;
}

interface Props {
  primary: StepButton;
  plain?: StepButton;
}

/**
 * The handlers are called with no arguments, so the press event is dropped. `exit` is passed in as
 * a handler and takes an optional continuation: an event handed on to it would be taken for that
 * function and called.
 */
export function StepButtons({ primary, plain }: Props) {
  return (
    <>
      <Button.Primary
        fullWidth
        eventID={primary.eventID}
        loading={primary.loading}
        onPress={() => primary.onPress()}
      >
        <Text.CtaButton fontColor="$colors-baseWhite">{primary.label}</Text.CtaButton>
      </Button.Primary>
      {plain && (
        <Button.Unstyled fullWidth eventID={plain.eventID} onPress={() => plain.onPress()}>
          <Text.CtaButton fontColor="$colors-interactionPrimary">{plain.label}</Text.CtaButton>
        </Button.Unstyled>
      )}
    </>
  );
}
