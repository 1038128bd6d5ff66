import { Suspense } from 'react';
import { colorParser, Spinner, Text, View, verticalScale } from '@/components';
import { cardPayment } from '@/platform/stripe';
import { isWeb } from '@/utils/platform';

const { CardForm } = cardPayment;

const notAvailable = isWeb
  ? 'Cards can’t be taken here. Please book in the app on your phone.'
  : 'Booking isn’t available in this build of the app.';

/** The payment provider's own form: the app never sees the card. */
export function CardSection({ onComplete }: { onComplete(): void }) {
  return (
    <View.Column margin="mediumLarge">
      <Text.BodyBold marginBottom="base">Payment</Text.BodyBold>
      {CardForm ? (
        <Suspense fallback={<Spinner color="$colors-interactionPrimary" />}>
          <CardForm
            onChange={(isComplete) => isComplete && onComplete()}
            errorColor={colorParser('$colors-strongRed') ?? 'red'}
            scaleHeight={verticalScale}
          />
        </Suspense>
      ) : (
        <Text.BodySmall>{notAvailable}</Text.BodySmall>
      )}
    </View.Column>
  );
}
