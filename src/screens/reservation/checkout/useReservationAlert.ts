import { useCallback } from 'react';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useAppDispatch } from '@/store/react';

export function useReservationAlert() {
  const dispatch = useAppDispatch();
  const showFeeAlert = useCallback(() => {
    const title = 'This helps us run The Quarvel and provide bookings.';
    dispatch(showPrompt({ title, rightButtonConfig: { label: 'Okay' } }));
  }, [dispatch]);
  return { showFeeAlert };
}
