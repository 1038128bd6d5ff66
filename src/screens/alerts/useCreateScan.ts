import { useCallback, useRef } from 'react';
import { getRemainingScans } from '@/actions/alerts';
import { getUser } from '@/actions/fetch';
import { startFetch } from '@/actions/startFetch';
import { useOfflineGuardedCallback } from '@/components/offlineGuard';
import { styles as textStyles } from '@/components/text';
import { NavigationService } from '@/navigation/NavigationService';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useSafeNavigation, useSafeRoute } from '@/navigation/useSafeNavigation';
import { useAuthProtectedCallback } from '@/screens/auth/gates/useAuthProtectedCallback';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { User } from '@/store/models/resources';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppDispatch, useAppStore } from '@/store/react';
import type { WizardParams } from './wizard/WizardParams';

interface CreateScanOptions {
  /** What the wizard starts with; by default a new alert from the first step on. */
  createQuarvelAlertParamsOverride?: WizardParams;
  /** Laid over what the wizard starts with. */
  prefilledValues?: WizardParams;
  user?: User | null;
  fromScreen?: string;
}

const firstStep: WizardParams = { stepIndex: 0, editScanId: '' };

const failurePrompt = {
  title: 'Uh-Oh!',
  titleStyle: textStyles.title,
  description:
    'We’ve been notified of this error and are working to get things back on track as soon as possible.',
  rightButtonConfig: { label: 'Close', primaryButton: true },
};

/** Opens the alert wizard; a user without alerts left sees the list of them instead. */
export function useCreateScan(inAlertsStack = false) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const navigation = useSafeNavigation();
  const isChecking = useRef(false);

  const createScan = useCallback(
    async (options: CreateScanOptions = {}) => {
      if (isChecking.current) return;
      isChecking.current = true;
      const openRoute = NavigationService.getCurrentRoute()?.key;
      try {
        const { id } = selectCurrentUser(store.getState()) ?? options.user ?? {};
        if (!id) throw new Error('Nobody is signed in.');
        const remaining = await dispatch(getRemainingScans(id));
        // Who has gone on meanwhile is not taken away from there.
        if (NavigationService.getCurrentRoute()?.key !== openRoute) return;
        if (!(remaining > 0)) {
          // What is stored may still promise some.
          dispatch(startFetch(getUser(id)));
          return navigation.navigate('Root', { screen: 'Alerts', params: { screen: 'MyQuarvelAlerts' } });
        }
        const { createQuarvelAlertParamsOverride = firstStep, prefilledValues } = options;
        const params = { ...createQuarvelAlertParamsOverride, ...prefilledValues };
        const wizard = { screen: 'QuarvelAlertsWizard', params } as const;
        if (inAlertsStack) return navigation.navigate('CreateQuarvelAlert', wizard);
        navigation.navigate('NativeStack', {
          screen: 'QuarvelAlerts',
          params: { screen: 'CreateQuarvelAlert', params: wizard },
        });
      } catch (error) {
        AnalyticsService.exception('quarvel_alert_create', error);
        dispatch(showPrompt(failurePrompt));
      } finally {
        isChecking.current = false;
      }
    },
    [dispatch, store, navigation, inAlertsStack],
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
