import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { AvailabilityScan } from './quarvelAlertsSlice';
import { useOrvoScanAvailability } from './useOrvoScanAvailability';

/** Asks whether to pause or resume an alert. Only resuming needs a free one. */
export function useToggleScanStatus() {
  const navigation = useSafeNavigation();
  const { hasOrvoScansAvailable } = useOrvoScanAvailability();
  return {
    toggleScanStatus(scan: AvailabilityScan | undefined) {
      const { id, type, attributes } = scan ?? {};
      const isActive = attributes?.active;
      if (!hasOrvoScansAvailable && !isActive)
        return navigation.navigate('NoScansAvailable', { unavailableType: 'resume' });
      if (id && type && isActive !== undefined)
        navigation.navigate('PauseConfirmation', { scanId: id, isActive, type });
    },
  };
}
