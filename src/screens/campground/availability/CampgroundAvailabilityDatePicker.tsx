/*
 * Shows a calendar whose days are coloured by what the campground has free, and passes chosen
 * dates up through updateDates. The dates live with the parent: a press goes through useDatePicker
 * to the parent and comes back as new props, along with the availability found for them. The
 * button at the foot waits for both dates, then either moves the drawer to the availability step
 * or closes it.
 */
import { format } from 'date-fns/format';
import { useCallback, useState } from 'react';
import Animated from 'react-native-reanimated';
import { Button, Footer, ScaledStyleSheet, Text, useIsLow, View } from '@/components';
import {
  Calendar,
  CalendarDay,
  DATE_FORMAT,
  SegmentedDisplay,
  selectedStatus,
  useDatePicker,
  useMaxDrawerHeight,
} from '@/components/datePicker';
import type { CampgroundAvailability } from './CampgroundAvailabilityContext';
import { campgroundAvailabilityEnteringAnimation } from './campgroundAvailabilityEnteringAnimation';
import { type DayStatus, dayBackgroundColors, dayStatus, dayTextColors } from './dayStatus';
import { getSitesLabel } from './getSitesLabel';

/**
 * A day that can be scanned for openings is full too, so it is described alike; it differs by its
 * bell icon. Other statuses have no description.
 */
const descriptions: Partial<Record<DayStatus, string>> = {
  available: 'available',
  unavailable: 'full',
  scannable: 'full',
};

/** Chooses the dates of a stay among the nights that are free. */
export function CampgroundAvailabilityDatePicker(props: CampgroundAvailability) {
  const { startDate, endDate, campground, updateDates } = props;
  const { isAvailable, numberOfSitesAvailable, loadingSitesAvailable, setActiveStep, closeModal } = props;
  const height = useMaxDrawerHeight();
  const isLow = useIsLow();
  // Fixed when the step mounts, so the limit for past days doesn't move between renders.
  const [today] = useState(() => format(new Date(), DATE_FORMAT));
  const { cellWidth, theme, handleCalendarUpdate } = useDatePicker({
    startDate,
    endDate,
    setDates: updateDates,
    externalSidePadding: 'base',
  });

  // Gets a new identity when something a day shows has changed. A value used inside but left out
  // of the list would leave days drawn with old dates or colours.
  const renderDay = useCallback(
    (day: string) => {
      // Compares texts, which is right only while DATE_FORMAT puts larger units first and pads
      // with zeros, as '05-09' sorts before '05-10'. Today itself can still be chosen.
      const disabled = day < today;
      const status = dayStatus({
        dateString: day,
        datePickerState: disabled ? 'disabled' : undefined,
        campground,
      });
      const isScannable = status === 'scannable';
      return (
        <CalendarDay
          day={day}
          size={cellWidth}
          theme={theme}
          selection={selectedStatus({ dateString: day, startDate, endDate })}
          disabled={disabled}
          color={dayTextColors[status]}
          backgroundColor={dayBackgroundColors[status]}
          icon={isScannable ? 'alertBell' : undefined}
          iconColor="$colors-accentsGasStationRed"
          description={descriptions[status]}
          eventID="date_picker_day_press"
          onPress={handleCalendarUpdate}
        />
      );
    },
    [today, campground, startDate, endDate, cellWidth, theme, handleCalendarUpdate],
  );

  // A cleared departure is empty text, so truthiness is tested and not just null.
  const hasDates = Boolean(startDate && endDate);
  const goOn = () => {
    // The next step is worth showing only if it can lead somewhere: to a reservation page when
    // there is room, or to an alert when there isn't or nobody knows. A full campground that isn't
    // eligible for scanning closes the drawer instead.
    const hasMoreToSay = isAvailable ? campground?.reservationUrl : campground?.eligibleForScanning;
    if (hasMoreToSay) setActiveStep('Availability');
    else closeModal();
  };
  // The calendar is seven day cells wide, one for each weekday. The button names the number of
  // sites only when it is above zero; with 0 or an unset number it says 'Continue'.
  return (
    <Animated.View entering={campgroundAvailabilityEnteringAnimation} style={{ height }}>
      <View style={isLow && styles.sideBySide}>
        <Text.TitleSmall textAlign="center" marginVertical="medium" accessibilityRole="header">
          Add Dates
        </Text.TitleSmall>
        <View style={isLow && styles.beside}>
          <SegmentedDisplay startDate={startDate || undefined} endDate={endDate || undefined} />
        </View>
      </View>
      <View.Column flex marginTop={isLow ? 'small' : 'mediumLarge'}>
        <Calendar width={7 * cellWidth} theme={theme} renderDay={renderDay} />
      </View.Column>
      <Footer applyFooterStyle={false}>
        <Button.Primary
          eventID="campgroundAvailabilityDatePickerButton"
          disabled={!hasDates}
          loading={loadingSitesAvailable}
          onPress={goOn}
          fullWidth
        >
          <Text.CtaButton fontColor="$colors-baseWhite">
            {hasDates && numberOfSitesAvailable ? getSitesLabel(numberOfSitesAvailable) : 'Continue'}
          </Text.CtaButton>
        </Button.Primary>
      </Footer>
    </Animated.View>
  );
}

/**
 * Used on low screens only, where title and chosen dates share one row to leave the calendar more
 * height.
 */
const styles = ScaledStyleSheet.create({
  sideBySide: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: '@base',
    paddingLeft: '@medium',
    // Beside the cross.
    paddingRight: '@base',
  },
  beside: { flex: 1 },
});
