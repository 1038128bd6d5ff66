import { selectCurrentUser } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';

/** How many alerts the membership includes, and how many are left. Unknown while the user's record is not loaded. */
export function useOrvoScanAvailability() {
  const { totalOrvoScans, remainingOrvoScans } = useAppSelector(selectCurrentUser) ?? {};
  const isKnown = typeof totalOrvoScans === 'number' && typeof remainingOrvoScans === 'number';
  return {
    totalOrvoScans,
    remainingOrvoScans,
    usedOrvoScans: isKnown ? totalOrvoScans - remainingOrvoScans : undefined,
    hasOrvoScansAvailable: typeof remainingOrvoScans === 'number' && remainingOrvoScans > 0,
  };
}
