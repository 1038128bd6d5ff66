/*
 * Joins the bottom sheet with navigation, so a component can open the drawer without rendering it.
 */
import { useCallback, useMemo } from 'react';
import { useBottomSheet } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { MapLayerContent } from './MapLayerContent';

/** Opens and closes the map-layers drawer. */
export function useMapLayer() {
  const { show: showSheet, dismiss } = useBottomSheet();
  const { navigate } = useSafeNavigation();
  const show = useCallback(() => {
    const openDownloads = () => {
      // Dismissing comes first, as navigating does not close the sheet by itself here.
      dismiss();
      navigate('OfflineAreas');
    };
    showSheet({ content: () => <MapLayerContent dismiss={dismiss} onOpenDownloads={openDownloads} /> });
  }, [showSheet, dismiss, navigate]);
  // Memoized so that the object can stand in dependency lists; it changes only when `show` or
  // `dismiss` does.
  return useMemo(() => ({ show, dismiss }), [show, dismiss]);
}
