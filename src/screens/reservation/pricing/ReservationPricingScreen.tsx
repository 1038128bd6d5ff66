/*
 * Lists the charges of the displayed reservation from top to bottom: rates, discounts, additional
 * charges, taxes, booking fees and the total. The items come grouped from useCharges, while
 * subtotal and total are read from the reservation itself, so nothing is added up here. A
 * placeholder below the lines follows the state of the fetch.
 */
import { FetchPlaceholder, Icon, ScaledStyleSheet, ScrollView, Text, View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import type { ReservationItem } from '@/store/models/resources';
import { useAppSelector } from '@/store/react';
import { useCharges } from '../checkout/useCharges';
import { useReservationAlert } from '../checkout/useReservationAlert';
import { selectDisplayedReservation } from '../displayedReservation';
import { ChargeLine } from './ChargeLine';

/**
 * The id serves as the key, so it has to be unique within its group.
 */
const toLine = ({ id, description, formattedAmount }: ReservationItem) => (
  <ChargeLine key={id} label={description} amount={formattedAmount} />
);

/** How the price of the displayed reservation comes about. */
export function ReservationPricingScreen() {
  // Without a reservation both are undefined and the total is left out. A total of "0.00" is a
  // non-empty text and would pass a plain check, which is why it is also compared as a number.
  const { subtotal, total } = useAppSelector(selectDisplayedReservation) ?? {};
  const { items = {}, fetched } = useCharges();
  const [onScroll] = useAnimatedHeader({ title: 'Pricing Details', leftBack: true });
  const { showFeeAlert } = useReservationAlert();
  // A group that is absent becomes an empty list and draws nothing. Booking fees don't go through
  // toLine, because their lines carry an icon that explains the fee.
  const { rateCharge = [], discount = [], additionalCharge = [], tax = [], bookingFee = [] } = items;
  // With a single rate the heading, the divider and the subtotal are dropped; two rates bring all
  // three.
  const hasSeveralRates = rateCharge.length > 1;
  return (
    <ScrollView isAnimated onScroll={onScroll} topInset="header" bottomInset="bottom">
      <View.Column backgroundColor="$colors-baseWhite" margin="mediumLarge">
        {hasSeveralRates && <Text.BodySmall marginBottom="small">Price per night</Text.BodySmall>}
        {rateCharge.map(toLine)}
        {hasSeveralRates && <View.Divider marginVertical="small" />}
        {discount.map(toLine)}
        {hasSeveralRates && <ChargeLine label="Subtotal" amount={`$${subtotal ?? ''}`} />}
        {additionalCharge.map(toLine)}
        {tax.map(toLine)}
        {bookingFee.map(({ id, description, formattedAmount }) => (
          <ChargeLine key={id} label={description} amount={formattedAmount}>
            <Icon
              icon="infoCircle"
              size="mediumSmall"
              tintColor="$colors-interactionPrimary"
              testID="show_fee_alert"
              eventID="show_fee_alert"
              accessibilityLabel={`About ${description}`}
              onPress={showFeeAlert}
              containerStyle={styles.info}
            />
          </ChargeLine>
        ))}
        <FetchPlaceholder isInline fetched={fetched} failureText="The charges couldn’t be loaded." />
        {total && Number(total) !== 0 ? (
          <>
            <View.Divider backgroundColor="$colors-baseGray" marginVertical="small" />
            <ChargeLine label="Total" amount={`$${total}`} isTotal />
          </>
        ) : null}
      </View.Column>
    </ScrollView>
  );
}

/**
 * Defined below the component, which is fine because it is read during rendering, after the module
 * has loaded.
 */
const styles = ScaledStyleSheet.create({ info: { marginLeft: '@small' } });
