import { useEffect, useState } from 'react';
import { selectModelsPendingSave } from '@/store/models/modelsSelectors';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';

/** With a connection a write is on its way for a moment, and nobody needs to know. */
const USUAL_MS = 3000;

/** Whether something waits to be sent, but for what is just on its way. */
export function useHasWaitingChanges() {
  const isAllSent = useAppSelector((state) => selectModelsPendingSave(state).length === 0);
  const isOffline = useAppSelector(selectIsOffline);
  const [isLate, setIsLate] = useState(true);
  useEffect(() => {
    if (isAllSent || isOffline) return setIsLate(isOffline);
    const timer = setTimeout(setIsLate, USUAL_MS, true);
    return () => clearTimeout(timer);
  }, [isAllSent, isOffline]);
  return !isAllSent && (isOffline || isLate);
}
