import { EventedTouchableOpacity, Icon, ScrollView, Text, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { Reservation } from '@/store/models/resources';
import { formatPrice } from '@/utils/format';
import { getReservationSummary, type SummaryRow } from './getReservationSummary';

function SummaryChild({ label, value }: SummaryRow) {
  return (
    <>
      <View.Column backgroundColor="$colors-baseWhite" paddingHorizontal="mediumLarge" paddingVertical="base">
        {label ? <Text.BodySemiBold>{label}</Text.BodySemiBold> : null}
        <Text.Body>{value}</Text.Body>
      </View.Column>
      <View.Divider backgroundColor="$colors-baseGrayLight" />
    </>
  );
}

const ReservationSummaryHeader = ({ label }: { label?: string }) => (
  <View.Row paddingTop="medium" paddingHorizontal="mediumLarge" paddingBottom="base">
    <Text.BodyLargeSemiBold accessibilityRole="header">{label}</Text.BodyLargeSemiBold>
  </View.Row>
);

export function ReservationSummary({ reservation }: { reservation: Partial<Reservation> }) {
  const navigation = useSafeNavigation();
  const sections = getReservationSummary(reservation).filter(({ children }) => children.length > 0);
  return (
    <ScrollView
      topInset="header"
      bottomInset="bottom"
      topColor="$colors-baseNeutral"
      bottomColor="$colors-baseNeutral"
    >
      <ReservationSummaryHeader label="Total" />
      <EventedTouchableOpacity
        eventID="reservation_total_details"
        eventData={{ reservationId: reservation.id }}
        onPress={() => navigation.navigate('ReservationPricing')}
      >
        <View.Row
          backgroundColor="$colors-baseWhite"
          justifyContent="space-between"
          alignItems="center"
          paddingHorizontal="mediumLarge"
          paddingVertical="base"
        >
          <Text.Body>{formatPrice(reservation.total)}</Text.Body>
          <Icon icon="chevronRight" size="medium" tintColor="$colors-baseBrown" />
        </View.Row>
      </EventedTouchableOpacity>
      <View.Divider backgroundColor="$colors-baseGrayLight" />
      {sections.map(({ id, label, children }) => (
        <View key={id}>
          <ReservationSummaryHeader label={label} />
          {children.map((row, index) => (
            <SummaryChild key={`${row.id}-${index}`} {...row} />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}
