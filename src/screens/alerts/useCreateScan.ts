import { useCallback } from 'react';
import { getUser } from '@/actions/fetch';
import { useOfflineGuardedCallback } from '@/components/offlineGuard';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useSafeNavigation, useSafeRoute } from '@/navigation/useSafeNavigation';
import { useAuthProtectedCallback } from '@/screens/auth/gates/useAuthProtectedCallback';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { User } from '@/store/models/resources';
import { selectCurrentUser, selectUsers } from '@/store/models/selectors';
import { useAppDispatch, useAppStore } from '@/store/react';

interface CreateScanOptions {
  createQuarvelAlertParamsOverride?: object;
  prefilledValues?: object;
  user?: User | null;
  fromScreen?: string;
}

const firstStep = { stepIndex: 0, editScanId: '' };

/** Opens the alert wizard; a user without alerts left sees the list of them instead. */
export function useCreateScan() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const navigation = useSafeNavigation();

  const createScan = useCallback(
    async (options: CreateScanOptions = {}) => {
      const { createQuarvelAlertParamsOverride = firstStep, prefilledValues, fromScreen } = options;
      const userId = (options.user ?? selectCurrentUser(store.getState()))?.id;
      try {
        if (userId) await dispatch(getUser(userId));
        const user = userId ? selectUsers(store.getState())?.[userId] : undefined;
        if (user?.remainingOrvoScans === 0) return navigation.navigate('Alerts');
        const params = { ...createQuarvelAlertParamsOverride, ...prefilledValues, fromScreen };
        navigation.navigate('NativeStack', {
          screen: 'QuarvelAlerts',
          params: { screen: 'CreateQuarvelAlert', params: { screen: 'QuarvelAlertsWizard', params } },
        });
      } catch (error) {
        AnalyticsService.exception('quarvel_alert_create', error);
        dispatch(
          showPrompt({
            title: 'Uh-Oh!',
            description:
              'We’ve been notified of this error and are working to get things back on track as soon as possible.',
            rightButtonConfig: { label: 'Close' },
          }),
        );
      }
    },
    [dispatch, store, navigation],
  );

  const createOwnScan = useAuthProtectedCallback(createScan, {
    resumeAfterAuth: true,
    resetAfterRun: true,
    referralScreen: useSafeRoute()?.name,
  });
  // Who hands over a user has just signed in, and the store may not know yet.
  const start = (options?: CreateScanOptions) => (options?.user ? createScan : createOwnScan)(options);
  return useOfflineGuardedCallback(start, {
    showGenericOfflineNotice: true,
    audience: { offlineUser: true },
  });
}
