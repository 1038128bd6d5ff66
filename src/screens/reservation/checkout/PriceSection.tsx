import { FetchPlaceholder, readableColumn, Text, useInsets, View } from '@/components';
import { useAppSelector } from '@/store/react';
import { selectDisplayedReservation } from '../displayedReservation';
import { getChargeRows } from './getChargeRows';
import { ReservationRow } from './ReservationRow';
import { TotalRow } from './TotalRow';
import { useCharges } from './useCharges';
import { useReservationAlert } from './useReservationAlert';

/** What is to be paid, below the header. */
export function PriceSection() {
  const { header } = useInsets();
  const { showFeeAlert } = useReservationAlert();
  const { campgroundInfo, total } = useAppSelector(selectDisplayedReservation) ?? {};
  const { items, fetched } = useCharges();
  return (
    <View.Column backgroundColor="$colors-baseNeutral">
      <View.Column padding="mediumLarge" style={readableColumn}>
        <View style={{ height: header }} />
        <Text.Title textAlign="left" marginBottom="medium">
          {campgroundInfo?.name}
        </Text.Title>
        {getChargeRows(items).map((row) => (
          <ReservationRow
            key={row.id}
            row={row}
            infoPress={row.category === 'booking_fee' ? showFeeAlert : undefined}
          />
        ))}
        <FetchPlaceholder isInline fetched={fetched} failureText="The charges couldn’t be loaded." />
        <View.Divider backgroundColor="$colors-baseGray" marginVertical="base" />
        <TotalRow total={total} />
      </View.Column>
    </View.Column>
  );
}
