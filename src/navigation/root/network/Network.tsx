import { type PropsWithChildren, useEffect } from 'react';
import { adjust } from '@/platform/adjust';
import { netInfo } from '@/platform/netInfo';
import { DeviceService } from '@/services/DeviceService';
import { useAppDispatch } from '@/store/react';
import { ping } from './ping';
import { updateNetworkStatus } from './updateNetworkStatus';

const EMULATOR_PING_MS = 10_000;

/** Feeds the store with every state of the connection. */
export function Network({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch();

  useEffect(
    () =>
      netInfo.addEventListener((state) => {
        adjust.setOnline(state.isInternetReachable === true);
        dispatch(updateNetworkStatus(state));
      }),
    [dispatch],
  );

  // Emulators don't report a lost connection.
  useEffect(() => {
    if (!DeviceService.isEmulator()) return;
    dispatch(ping());
    const timer = setInterval(() => dispatch(ping(2000)), EMULATOR_PING_MS);
    return () => clearInterval(timer);
  }, [dispatch]);

  return children;
}
