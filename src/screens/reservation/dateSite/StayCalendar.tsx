import { View } from '@/components';
import { DatePicker } from '@/components/datePicker';
import { FieldError } from '@/components/form/fields/FieldError';
import { useForm } from '@/components/form/useForm';
import { CHECKOUT_STEP_TITLES } from '../checkout/checkoutSteps';

interface StayCalendarProps {
  /** The field that asks for the dates. */
  fieldName: string;
  blockedDates?: string[] | null;
  bottomPadding: number;
}

/** The calendar, and what is wrong with the dates below it. */
export function StayCalendar({ fieldName, blockedDates, bottomPadding }: StayCalendarProps) {
  const { error } = useForm(fieldName);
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
