import { useOfflineGuardedCallback } from '@/components/offlineGuard';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useDefaultTripWizard } from './useDefaultTripWizard';

/** Starts the planning of a new trip. */
export function useOpenTripWizard() {
  const navigation = useSafeNavigation();
  const reset = useDefaultTripWizard();
  return useOfflineGuardedCallback(
    () => {
      reset();
      navigation.navigate('TripWizard', { stepIndex: 0, initialized: true });
    },
    { showGenericOfflineNotice: true, audience: { offlineUser: true } },
  );
}
