import { useEffect } from 'react';
import { Text } from '@/components/text';
import { useToast } from '@/navigation/toast/ToastProvider';
import { selectUserAppearsOffline } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';

/** A connection that is back within this time was never missed. */
const LOSS_MS = 1000;
const TOAST_ID = 'connection_lost';

const renderToast = () => (
  <Text.BodySmallSemiBold fontColor="$colors-baseWhite">You're Offline</Text.BodySmallSemiBold>
);

/** Tells of a lost connection those whom no offline database, with its own bar, goes on serving. */
export function ConnectionToast() {
  const { queueToast, removeToast } = useToast();
  const appearsOffline = useAppSelector(selectUserAppearsOffline);

  useEffect(() => {
    if (!appearsOffline) return undefined;
    const toast = { id: TOAST_ID, backgroundColor: '$colors-interactionActive', renderToast } as const;
    // Above the tab bar.
    const timer = setTimeout(queueToast, LOSS_MS, toast, 'xxLarge');
    return () => {
      clearTimeout(timer);
      removeToast(TOAST_ID);
    };
  }, [appearsOffline, queueToast, removeToast]);
  return null;
}
