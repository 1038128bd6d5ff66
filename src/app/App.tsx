import { useEffect, useState } from 'react';
import { AppState, Dimensions } from 'react-native';
import { updateStyleSheetDimensions } from '@/components/theme';
import { AppLoading } from '@/navigation/root/AppLoading';
import { orientation } from '@/platform/orientation';
import { sentry } from '@/platform/sentry';
import { DeviceService } from '@/services/DeviceService';
import { store } from '@/store/store';
import { updateWindow } from '@/store/ui/uiSlice';
import { firstDrawing } from '@/utils/firstDrawing';
import { appStart } from './prepare';
import { RootView } from './RootView';
import { startUp } from './startUp';

function useWindowSize() {
  useEffect(() => {
    const subscription = Dimensions.addEventListener('change', ({ window, screen }) => {
      updateStyleSheetDimensions({ window, screen });
      store.dispatch(updateWindow({ window, screen }));
    });
    return () => subscription.remove();
  }, []);
}

export function App() {
  const [isLoading, setIsLoading] = useState(true);
  useWindowSize();

  useEffect(() => {
    if (!DeviceService.isTablet()) orientation.lockPortrait();
    const subscription = AppState.addEventListener('memoryWarning', () =>
      sentry.captureMessage('iOS Memory Warning', 'warning'),
    );
    // Browsers know no such event.
    return () => subscription?.remove();
  }, []);

  useEffect(() => {
    store.dispatch(updateWindow({ window: Dimensions.get('window'), screen: Dimensions.get('screen') }));
    startUp(appStart).then(() => setIsLoading(false));
  }, []);

  useEffect(() => {
    if (!isLoading) requestAnimationFrame(() => setTimeout(firstDrawing.resolve, 0));
  }, [isLoading]);

  return isLoading ? <AppLoading /> : <RootView />;
}
