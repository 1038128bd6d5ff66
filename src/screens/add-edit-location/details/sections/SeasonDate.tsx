import { useEffect, useMemo } from 'react';
import { FormSelect } from '@/components/form';
import { useFormActions, useFormValue } from '@/components/form/useForm';
import { buildSeasonAttribute, getDayOptions, months } from '../season';
import { useDayWithinMonth } from '../useDayWithinMonth';

interface Props {
  edge: 'Start' | 'End';
  stored?: string | null;
}

/** The day on which the season starts or ends. */
export function SeasonDate({ edge, stored }: Props) {
  const id = `season${edge}`;
  const month = useFormValue(`${id}Month`);
  const day = useFormValue(`${id}Day`);
  const { setValue } = useFormActions();
  useDayWithinMonth(`${id}Month`, `${id}Day`);

  // A stored date that month and day can't show stays until one of them is changed.
  const isUnreadable = Boolean(stored) && month === undefined && day === undefined;
  useEffect(() => {
    if (!isUnreadable) setValue?.(id, buildSeasonAttribute({ month, day }));
  }, [id, isUnreadable, month, day, setValue]);

  const days = useMemo(() => getDayOptions(month), [month]);
  const select = (part: 'Month' | 'Day') => {
    const label = `${edge} ${part}`;
    return (
      <FormSelect
        id={`${id}${part}`}
        label={label}
        placeholder={label}
        headerTitle={label}
        eventID={`edit_season_${label.toLowerCase().replace(' ', '_')}`}
        options={part === 'Month' ? months : days}
        keyAccessor="id"
        labelAccessor="name"
      />
    );
  };
  return (
    <>
      {select('Month')}
      {select('Day')}
    </>
  );
}
