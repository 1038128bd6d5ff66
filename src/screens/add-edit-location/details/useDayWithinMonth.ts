import { useEffect, useRef } from 'react';
import { useFormActions, useFormValue } from '@/components/form/useForm';
import { fitDayToMonth } from './season';

/** When the user chooses a month that is shorter than the chosen day, the day becomes the month's last. */
export function useDayWithinMonth(monthId: string, dayId: string) {
  const month = useFormValue(monthId);
  const day = useFormValue(dayId);
  const { setValue } = useFormActions();
  const shownMonth = useRef(month);
  useEffect(() => {
    if (shownMonth.current === month) return;
    shownMonth.current = month;
    const fitted = fitDayToMonth(day, month);
    if (fitted !== day) setValue?.(dayId, fitted);
  }, [month, day, dayId, setValue]);
}
