import { useEffect, useState } from 'react';
import { Messenger } from '@/services/messaging/Messenger';
import { useAppSelector } from '@/store/react';
import { selectCurrentUserEmail, selectCurrentUserId } from '@/store/session/sessionSelectors';

/** Renders nothing: ties the customer-messaging service to the session while the app is shown. */
export function IterableService() {
  const id = useAppSelector(selectCurrentUserId) ?? null;
  const email = useAppSelector(selectCurrentUserEmail) ?? null;
  const [messenger] = useState(() => new Messenger({ id, email }));

  useEffect(() => {
    messenger.start();
  }, [messenger]);

  useEffect(() => {
    messenger.changeUser({ id, email });
  }, [messenger, id, email]);

  return null;
}
