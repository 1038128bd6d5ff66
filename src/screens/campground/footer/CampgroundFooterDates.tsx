import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { useContext } from 'react';
import { EventedTouchableOpacity, ScaledStyleSheet, Text } from '@/components';
import { CampgroundAvailabilityContext, type StayDates } from '../availability/CampgroundAvailabilityContext';

const eventData = { control: 'button' };

/** Nothing unless both dates are set and sound. */
export function getStayLabel({ startDate, endDate }: StayDates): string | undefined {
  if (!startDate || !endDate) return undefined;
  try {
    return [startDate, endDate].map((date) => format(parseISO(date), 'MMM d')).join(' - ');
  } catch {
    return undefined;
  }
}

/** The dates of the page, to change them. */
export function CampgroundFooterDates() {
  const { isAvailable, showDatePickerDrawer, ...dates } = useContext(CampgroundAvailabilityContext);
  const label = getStayLabel(dates);
  return (
    <EventedTouchableOpacity
      eventID="campground_footer_dates"
      testID="campground_footer_dates"
      eventData={eventData}
      onPress={showDatePickerDrawer}
    >
      <Text.BodySmallSemiBold textAlign="left" style={styles.dates}>
        {label ?? 'Enter Dates'}
      </Text.BodySmallSemiBold>
      {label && isAvailable !== undefined && (
        <Text.BodyXSmallSemiBold
          textAlign="left"
          marginTop="small"
          fontColor={isAvailable ? '$colors-interactionPrimary' : '$colors-interactionErrorRed'}
        >
          {isAvailable ? 'Available' : 'Unavailable'}
        </Text.BodyXSmallSemiBold>
      )}
    </EventedTouchableOpacity>
  );
}

const styles = ScaledStyleSheet.create({
  dates: { textTransform: 'uppercase', textDecorationLine: 'underline' },
});
