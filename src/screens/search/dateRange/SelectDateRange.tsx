import { format } from 'date-fns/format';
import { useState } from 'react';
import { useComponentDimensions } from '@/components';
import { DATE_FORMAT, DatePicker } from '@/components/datePicker';
import { Form } from '@/components/form/Form';
import { useAppliedSearch } from '@/map/contexts/SearchMapContext';
import { SelectDateRangeFooter } from './SelectDateRangeFooter';

/** Chooses the dates of the search. */
export function SelectDateRange() {
  const { startDate, endDate } = useAppliedSearch().searchFilters ?? {};
  const [today] = useState(() => format(new Date(), DATE_FORMAT));
  const [footer, onFooterLayout] = useComponentDimensions();
  return (
    <Form initialValues={{ startDate, endDate }}>
      <DatePicker title="Add Dates" minDate={today} paddingBottom={footer.height} />
      <SelectDateRangeFooter onLayout={onFooterLayout} />
    </Form>
  );
}
