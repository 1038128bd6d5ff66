import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { selectHasWifi } from '@/store/network/networkSelectors';
import { selectCanDownloadOverCellular } from '@/store/orvo/orvoSelectors';
import { useAppStore } from '@/store/react';

const wifiPrompt = showPrompt({
  title: 'WiFi Required',
  description: 'Connect to a network or edit your settings to allow downloads over cellular.',
  rightButtonConfig: { label: 'Ok' },
});

/** Begins a new map area, unless it could not be downloaded over this connection. */
export function useAddArea() {
  const { dispatch, getState } = useAppStore();
  const { navigate } = useSafeNavigation();
  return () => {
    const state = getState();
    if (selectCanDownloadOverCellular(state) || selectHasWifi(state)) navigate('OfflineAreaSelection');
    else dispatch(wifiPrompt);
  };
}
