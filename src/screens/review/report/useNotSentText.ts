import { useAppSelector } from '@/store/react';
import { selectPOSTRequests } from '@/store/requests/requestsSelectors';

/** Says why a report did not arrive, as the `errorFormatter` of its form's request error. */
export function useNotSentText() {
  const [error] = useAppSelector(selectPOSTRequests).flags?.errors ?? [];
  return (reason = '') => {
    if (reason === 'no network connection') return 'Your report wasn’t sent. You’re offline.';
    return `Your report wasn’t sent. ${error?.status === 401 ? 'Please sign in first.' : reason}`;
  };
}
