import { useState } from 'react';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';

/** Whether a picture could not be loaded, and what its view tells this by. It is tried again when the connection changes. */
export function useLoadFailure(address: string | undefined) {
  const isOffline = useAppSelector(selectIsOffline);
  const attempt = `${isOffline} ${address}`;
  const [failedAttempt, setFailedAttempt] = useState<string>();
  return { hasFailed: failedAttempt === attempt, onError: () => setFailedAttempt(attempt) };
}
