/*
 * Runs a speed test and feeds its progress into the flow: STARTED, then the measured speed, then
 * COMPLETE after a delay.
 */
import { useEffect, useRef } from 'react';
import { useGuardedCallback } from '@/components/hooks';
import { speedTest } from '@/services/ads/speedTest';
import { useAppStore } from '@/store/react';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import { navigateNext } from '@/utils/navigateNext';
import { SpeedTestState, setComputedSpeed, setTestState } from './fieldReportState';
import { useFieldReport } from './useFieldReport';

const ADVANCE_DELAY_MS = 5000;

/** Measures the connection. Once its step is left, a running test no longer touches the flow. */
export function useConnectivityTest() {
  const { getState } = useAppStore();
  const { postNetworkReport, fieldReportDispatch } = useFieldReport();
  const isRunning = useRef(false);
  const isLeft = useRef(false);
  useEffect(() => {
    isLeft.current = false;
    return () => {
      isLeft.current = true;
    };
  }, []);

  return useGuardedCallback(async () => {
    // A ref changes at once, whereas state waits for a render, so a second press during the test
    // finds it set.
    if (isRunning.current) return;
    isRunning.current = true;
    fieldReportDispatch(setTestState(SpeedTestState.STARTED));
    const speed = await speedTest();
    if (!isLeft.current) fieldReportDispatch(setComputedSpeed(speed));
    // The session is read after the test, so a sign-in meanwhile counts. The speed is passed along
    // because this closure still holds the `computedSpeed` from before it.
    if (selectIsAuthenticated(getState())) postNetworkReport(speed);
    navigateNext(() => {
      isRunning.current = false;
      if (!isLeft.current) fieldReportDispatch(setTestState(SpeedTestState.COMPLETE));
    }, ADVANCE_DELAY_MS);
  }, [getState, postNetworkReport, fieldReportDispatch]);
}
