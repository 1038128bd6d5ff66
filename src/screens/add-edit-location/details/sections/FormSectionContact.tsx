import { getOperators } from '@/actions/fetch';
import { useMountEffect } from '@/components';
import { FormInput } from '@/components/form';
import { FieldColumn } from '@/components/form/FieldColumn';
import { FormMaskedPhoneInput } from '@/components/form/fields/FormMaskedInput';
import { useFormValue } from '@/components/form/useForm';
import { useAppDispatch } from '@/store/react';
import type { LocationMode } from '../../locationTypeOptions';
import { FixedValues } from '../FixedValues';
import { isEstablished } from '../locationType';
import { Section } from '../Section';
import { BookingContact } from './BookingContact';
import { OperatorSelect } from './OperatorSelect';

const firstPrices: Partial<Record<LocationMode, string>> = {
  public: 'priceLow',
  private: 'priceLow',
  rv_park: 'priceLow',
  dump: 'unregisteredPrice',
  water: 'priceLow',
};

const noBookingContact = { reservationUrl: '', reservationPhoneNumber: '' };

export function FormSectionContact({ locationType }: { locationType: LocationMode }) {
  const hasBookingContact = useFormValue('hasReservationContact') === 'Yes';
  const dispatch = useAppDispatch();
  useMountEffect(() => void dispatch(getOperators()));
  const asksForBooking = isEstablished(locationType);
  return (
    <Section header="Contact">
      <FieldColumn>
        {!hasBookingContact && <FixedValues values={noBookingContact} />}
        <FormInput
          id="website"
          label="Property Website"
          placeholder="https://"
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
          nextInput="email"
        />
        <FormInput
          id="email"
          label="Property Email Address"
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
          nextInput="phoneNumber"
        />
        <FormMaskedPhoneInput
          id="phoneNumber"
          label="Property Phone"
          keyboardType="phone-pad"
          autoCapitalize="none"
          nextInput={asksForBooking && hasBookingContact ? 'reservationUrl' : firstPrices[locationType]}
        />
        {asksForBooking && <BookingContact isAsked={hasBookingContact} />}
        {(asksForBooking || locationType === 'dispersed') && <OperatorSelect />}
      </FieldColumn>
    </Section>
  );
}
