import { Suspense } from 'react';
import { ActivityIndicator } from 'react-native';
import { colorParser, Text, View, verticalScale } from '@/components';
import { cardPayment } from '@/platform/stripe';

const { CardForm } = cardPayment;

/** The payment provider's own form: the app never sees the card. */
export function CardSection({ onComplete }: { onComplete(): void }) {
  return (
    <View.Column margin="mediumLarge">
      <Text.BodyBold marginBottom="base">Payment</Text.BodyBold>
      {CardForm ? (
        <Suspense fallback={<ActivityIndicator color={colorParser('$colors-interactionPrimary')} />}>
          <CardForm
            onChange={(isComplete) => isComplete && onComplete()}
            errorColor={colorParser('$colors-strongRed') ?? 'red'}
            scaleHeight={verticalScale}
          />
        </Suspense>
      ) : (
        <Text.BodySmall>Cards can't be taken here. Please book in the app on your phone.</Text.BodySmall>
      )}
    </View.Column>
  );
}
