import { View } from '@/components';
import { DatePicker, END_DATE_ID, START_DATE_ID } from '@/components/datePicker';
import { FieldError } from '@/components/form/fields/FieldError';
import { useForm } from '@/components/form/useForm';
import { CHECKOUT_STEP_TITLES } from '../checkout/checkoutSteps';

interface StayCalendarProps {
  /** The field that asks for the dates. */
  fieldName: string;
  blockedDates?: string[] | null;
  isEndMissing: boolean;
  bottomPadding: number;
}

const chooseEnd = ['Please choose your check-out date too'];

/** The calendar, and what is wrong with the dates below it. */
export function StayCalendar({ fieldName, blockedDates, isEndMissing, bottomPadding }: StayCalendarProps) {
  const { error: fieldError } = useForm(fieldName);
  const { value: startDate } = useForm<string>(START_DATE_ID);
  const { value: endDate } = useForm<string>(END_DATE_ID);
  const error = isEndMissing && startDate && !endDate ? chooseEnd : fieldError;
  return (
    <View.Column flex backgroundColor="$colors-baseWhite" style={{ paddingBottom: bottomPadding }}>
      <DatePicker
        paddingBottom={0}
        title={CHECKOUT_STEP_TITLES.datesAndSiteType}
        blockedDates={blockedDates ?? undefined}
      />
      {error?.length ? (
        <View.Column padding="base" alignItems="center">
          <FieldError error={error} />
        </View.Column>
      ) : null}
    </View.Column>
  );
}
