import { StyleSheet } from 'react-native';
import { ScaledStyleSheet, Text, View } from '@/components';
import { FormInput } from '@/components/form';
import { FieldColumn } from '@/components/form/FieldColumn';
import { FormMaskedPhoneInput } from '@/components/form/fields/FormMaskedInput';
import { YesNo } from '../YesNo';

/** Whom to ask for a site, where that is somebody else. Its fields lie under a veil until the answer is "Yes". */
export const BookingContact = ({ isAsked }: { isAsked: boolean }) => (
  <>
    <Text.BodySemiBold textAlign="left">
      This has different contact information for bookings.
    </Text.BodySemiBold>
    <YesNo id="hasReservationContact" initialValue="No" />
    <View>
      <FieldColumn>
        <FormInput
          id="reservationUrl"
          label="Reservation Website"
          placeholder="https://"
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
          editable={isAsked}
          nextInput="reservationPhoneNumber"
        />
        <FormMaskedPhoneInput
          id="reservationPhoneNumber"
          label="Reservation Phone"
          keyboardType="phone-pad"
          editable={isAsked}
        />
      </FieldColumn>
      {!isAsked && <View testID="booking_veil" style={styles.veil} />}
    </View>
  </>
);

const styles = ScaledStyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: '$colors-baseWhite', opacity: 0.7 },
});
