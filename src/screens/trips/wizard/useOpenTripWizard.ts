import { useOfflineGuardedCallback } from '@/components/offlineGuard';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';

/** Starts the planning of a new trip. */
export function useOpenTripWizard() {
  const navigation = useSafeNavigation();
  return useOfflineGuardedCallback(
    () => navigation.navigate('TripWizard', { stepIndex: 0, initialized: true }),
    { showGenericOfflineNotice: true, audience: { offlineUser: true } },
  );
}
