import {
  CardForm,
  confirmPayment,
  retrievePaymentIntent,
  StripeContainer,
  StripeProvider,
} from '@stripe/stripe-react-native';
import { View } from 'react-native';
import { isAndroid } from '@/utils/platform';
import { confirmOnce } from './confirmOnce';
import type { CardFormProps, CardPayment, PaymentProviderProps } from './types';

export function PaymentProvider({ publishableKey, children }: PaymentProviderProps) {
  return <StripeProvider publishableKey={publishableKey}>{children}</StripeProvider>;
}

const black = '#000000';

function StripeCardForm({ onChange, errorColor, scaleHeight }: CardFormProps) {
  return (
    <CardForm
      // Android reports each key.
      onFormComplete={({ complete }) => onChange(complete)}
      cardStyle={{
        backgroundColor: '#ffffff',
        borderColor: black,
        borderWidth: 1,
        borderRadius: 2,
        fontSize: 12,
        textColor: black,
        placeholderColor: black,
        textErrorColor: errorColor,
      }}
      style={{ width: '100%', height: scaleHeight(isAndroid ? 270 : 130) }}
    />
  );
}

const paidStatuses = ['Succeeded', 'Processing', 'RequiresCapture'];

export const cardPayment: CardPayment = {
  CardForm: StripeCardForm,
  CardFormContainer: ({ children }) => (
    <StripeContainer keyboardShouldPersistTaps={false}>
      <View style={{ flex: 1 }}>{children}</View>
    </StripeContainer>
  ),
  confirmPayment: (clientSecret, billingDetails) =>
    confirmOnce(
      async () => {
        const { error } = await confirmPayment(clientSecret, {
          paymentMethodType: 'Card',
          paymentMethodData: { billingDetails },
        });
        return { error };
      },
      async () => {
        const { paymentIntent } = await retrievePaymentIntent(clientSecret);
        return paidStatuses.includes(String(paymentIntent?.status));
      },
    ),
};
