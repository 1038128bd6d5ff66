import {
  CardForm,
  confirmPayment,
  retrievePaymentIntent,
  StripeContainer,
  StripeProvider,
} from '@stripe/stripe-react-native';
import { View } from 'react-native';
import { isAndroid } from '@/utils/platform';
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

type ConfirmError = NonNullable<Awaited<ReturnType<typeof confirmPayment>>['error']>;

/** The provider gives its refusals a type. Beside them only a camper's own cancelling is sure to charge nothing. */
const isAnswer = ({ code, type }: ConfirmError) =>
  code === 'Canceled' || Boolean(type && type !== 'api_connection_error');

export const cardPayment: CardPayment = {
  CardForm: StripeCardForm,
  CardFormContainer: ({ children }) => (
    <StripeContainer keyboardShouldPersistTaps={false}>
      <View style={{ flex: 1 }}>{children}</View>
    </StripeContainer>
  ),
  async confirmPayment(clientSecret, billingDetails) {
    const { error } = await confirmPayment(clientSecret, {
      paymentMethodType: 'Card',
      paymentMethodData: { billingDetails },
    });
    if (error && !isAnswer(error)) throw new Error(error.message);
    return { error };
  },
  async getPaymentState(clientSecret) {
    const { paymentIntent, error } = await retrievePaymentIntent(clientSecret);
    if (!paymentIntent) throw new Error(error?.message);
    if (paidStatuses.includes(paymentIntent.status)) return 'paid';
    return paymentIntent.status === 'Canceled' ? 'canceled' : 'unpaid';
  },
};
