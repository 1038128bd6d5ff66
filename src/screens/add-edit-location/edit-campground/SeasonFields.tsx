import { useEffect, useRef } from 'react';
import { FormSelect } from '@/components/form';
import { useForm, useFormValue } from '@/components/form/useForm';
import { fitDayToMonth, getDayOptions, months } from '../details/season';

const edges = {
  Start: { field: 'seasonStart', event: 'edit_season_start' },
  End: { field: 'seasonEnd', event: 'edit_season_end' },
};

/** A newly chosen month may be shorter than the day chosen before. */
function useFittingDay(month: unknown, dayField: string) {
  const { getValues, setValue } = useForm(dayField);
  const known = useRef(month);
  useEffect(() => {
    if (known.current === month) return;
    known.current = month;
    const day = getValues()?.[dayField];
    const fitting = fitDayToMonth(day, month);
    if (fitting !== day) setValue(fitting);
  }, [month, dayField, getValues, setValue]);
}

/** Month and day on which the season starts or ends. */
export function SeasonFields({ edge }: { edge: keyof typeof edges }) {
  const { field, event } = edges[edge];
  const month = useFormValue(`${field}Month`);
  useFittingDay(month, `${field}Day`);
  const options = { Month: months, Day: getDayOptions(month) };
  return (['Month', 'Day'] as const).map((part) => (
    <FormSelect
      key={part}
      id={`${field}${part}`}
      label={`${edge} ${part}`}
      placeholder={`${edge} ${part}`}
      headerTitle={`${edge} ${part}`}
      options={options[part]}
      keyAccessor="id"
      labelAccessor="name"
      eventID={`${event}_${part.toLowerCase()}`}
    />
  ));
}
