import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { PortalProvider } from '@gorhom/portal';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { BottomSheetProvider } from '@/components/bottomSheet';
import { Veils } from '@/components/loadingOverlay';
import { MarketingPrompt } from '@/marketing/MarketingPrompt';
import { Prompt } from '@/navigation/prompt/Prompt';
import { ErrorBoundary } from '@/navigation/root/errors/ErrorBoundary';
import { AnalyticsSessionMonitor } from '@/navigation/root/monitors/AnalyticsSessionMonitor';
import { AppStateMonitor } from '@/navigation/root/monitors/AppStateMonitor';
import { SafeAreaFrameBridge } from '@/navigation/root/monitors/SafeAreaFrameBridge';
import { TripUndoMonitor } from '@/navigation/root/monitors/TripUndoMonitor';
import { Navigation } from '@/navigation/root/Navigation';
import { Network } from '@/navigation/root/network/Network';
import { ToastProvider } from '@/navigation/toast/ToastProvider';
import { GestureRoot } from '@/platform/gestures';
import { KeyboardProvider } from '@/platform/keyboard';
import { PaymentProvider } from '@/platform/stripe';
import { AppBottomSheetModalContextProvider } from '@/screens/auth/AppBottomSheetModalContextProvider';
import { store } from '@/store/store';
import { buildSettings } from '@/utils/buildSettings';
import { isAndroid } from '@/utils/platform';

const safeAreaStyle = isAndroid && { marginBottom: initialWindowMetrics?.insets.bottom };

/** The providers that every screen lives in, outermost first. */
export function RootView() {
  return (
    <GestureRoot style={{ flex: 1 }}>
      <Provider store={store}>
        <PaymentProvider publishableKey={buildSettings.STRIPE_PUBLISHABLE_KEY}>
          <ErrorBoundary>
            <SafeAreaProvider initialMetrics={initialWindowMetrics} style={safeAreaStyle}>
              <KeyboardProvider>
                <SafeAreaFrameBridge>
                  <Network>
                    <ToastProvider>
                      <ActionSheetProvider>
                        <BottomSheetProvider>
                          <AppBottomSheetModalContextProvider>
                            <PortalProvider>
                              <Navigation />
                            </PortalProvider>
                          </AppBottomSheetModalContextProvider>
                        </BottomSheetProvider>
                      </ActionSheetProvider>
                    </ToastProvider>
                  </Network>
                  <MarketingPrompt />
                  <Prompt />
                  <Veils />
                </SafeAreaFrameBridge>
              </KeyboardProvider>
            </SafeAreaProvider>
          </ErrorBoundary>
          <AnalyticsSessionMonitor />
          <AppStateMonitor />
          <TripUndoMonitor />
        </PaymentProvider>
      </Provider>
    </GestureRoot>
  );
}
