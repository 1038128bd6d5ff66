import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { useLeavePrompt } from '@/components/form/header/useLeavePrompt';

/** Asks before the wizard is left by any way back. While it pays there is none; a booked stay needs no question. */
export function useLeaveGuard({ isPaying, isBooked }: { isPaying: boolean; isBooked: boolean }) {
  const navigation = useNavigation();
  const leaving = useRef<NavigationAction>(undefined);
  const ask = useLeavePrompt(() => leaving.current && navigation.dispatch(leaving.current));
  usePreventRemove(!isBooked, ({ data }) => {
    if (isPaying) return;
    leaving.current = data.action;
    ask();
  });
}
