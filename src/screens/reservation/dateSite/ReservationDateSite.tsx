import { useEffect } from 'react';
import {
  EventedTouchableOpacity,
  readableColumn,
  ScrollView,
  standardsParser,
  useInsets,
  View,
} from '@/components';
import { SegmentedDisplay } from '@/components/datePicker';
import { FormField } from '@/components/form/FormField';
import type { FormFieldConfig } from '@/components/form/FormFieldConfig';
import { useFormActions } from '@/components/form/useForm';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { datesSelected } from '@/services/analytics/eventNames';
import type { Campground, Reservation } from '@/store/models/resources';
import { StayCalendar } from './StayCalendar';

interface DatePickerHeaderProps {
  startDate?: string | null;
  endDate?: string | null;
  onPress(): void;
}

/** The dates of the stay, to change them. */
function DatePickerHeader({ startDate, endDate, onPress }: DatePickerHeaderProps) {
  return (
    <EventedTouchableOpacity
      eventID="fullscreen_map_open"
      testID="reservation_dates"
      activeOpacity={1}
      onPress={onPress}
    >
      <View.Column paddingBottom="base" style={readableColumn}>
        <SegmentedDisplay startDate={startDate} endDate={endDate} />
      </View.Column>
    </EventedTouchableOpacity>
  );
}

interface ReservationDateSiteProps {
  bottomPadding: number;
  reservation: Reservation;
  step: FormFieldConfig;
  /** The calendar shows again though the stay has dates. */
  showDate: boolean;
  setShowDate(showDate: boolean): void;
  /** The camper wanted to go on without a check-out date. */
  isEndMissing: boolean;
  campground?: Campground;
}

/** The days of a stay first, then what to stay in. */
export function ReservationDateSite({
  bottomPadding,
  reservation,
  step,
  showDate,
  setShowDate,
  isEndMissing,
  campground,
}: ReservationDateSiteProps) {
  const { startDate, endDate } = reservation;
  const { header } = useInsets();
  const { onScroll } = useFormActions();
  const [dateField, siteField] = step.children ?? [];

  useEffect(() => {
    if (startDate && endDate)
      AnalyticsService.event(datesSelected, { checkInDate: startDate, checkOutDate: endDate });
  }, [startDate, endDate]);

  if (showDate || !startDate || !endDate) {
    return (
      <StayCalendar
        fieldName={dateField?.name ?? ''}
        blockedDates={campground?.blockedDates}
        isEndMissing={isEndMissing}
        bottomPadding={bottomPadding}
      />
    );
  }
  return (
    <View.Column
      flex
      backgroundColor="$colors-baseWhite"
      style={{ paddingTop: header + standardsParser('mediumLarge', true) }}
    >
      <DatePickerHeader startDate={startDate} endDate={endDate} onPress={() => setShowDate(true)} />
      {siteField && (
        // The scroll view paints the whole of what it stands in.
        <View style={{ flex: 1 }}>
          <ScrollView
            isAnimated
            onScroll={onScroll}
            contentContainerStyle={{
              paddingHorizontal: standardsParser('mediumLarge'),
              paddingTop: standardsParser('base', true),
              paddingBottom: bottomPadding,
            }}
          >
            <FormField field={siteField} />
          </ScrollView>
        </View>
      )}
    </View.Column>
  );
}
