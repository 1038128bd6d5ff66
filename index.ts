import './src/platform/gestures';
import { registerRootComponent } from 'expo';
import { keepCoveredLayouts, showFocusedWhole } from './src/platform/layout';

keepCoveredLayouts();
showFocusedWhole();

// The browser page that only frames the phone-sized app draws nothing itself.
if (!(globalThis as { isFrame?: boolean }).isFrame) {
  registerRootComponent(require('./src/app/App').App);
}
