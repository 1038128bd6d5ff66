import { useCallback, useEffect, useRef } from 'react';
import { selectUserAppearsOffline } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';
import { useBottomSheet } from '../bottomSheet';
import { OfflineNotice } from './OfflineNotice';

const initialDelayMs = 1000;

interface Options {
  /** Opens the notice by itself whenever the user turns out to be offline. */
  autoShow?: boolean;
  /** The first notice waits a second, so that a connection can come up first. */
  applyInitialDelay?: boolean;
}

export function useOfflineNotice({ autoShow = false, applyInitialDelay = false }: Options = {}) {
  const { show, dismiss } = useBottomSheet();
  const isDelayPending = useRef(applyInitialDelay);
  const appearsOffline = useAppSelector(selectUserAppearsOffline);

  const showOfflineNotice = useCallback(
    (showGeneric?: boolean) => {
      const open = () =>
        show({
          content: () => (
            <OfflineNotice handleClose={dismiss} handleRetry={dismiss} showGeneric={showGeneric} />
          ),
          handle: true,
          backdrop: true,
        });
      const timer = setTimeout(open, isDelayPending.current ? initialDelayMs : 0);
      isDelayPending.current = false;
      return () => clearTimeout(timer);
    },
    [show, dismiss],
  );

  useEffect(() => {
    if (autoShow && appearsOffline) return showOfflineNotice();
  }, [autoShow, appearsOffline, showOfflineNotice]);

  return { showOfflineNotice };
}
