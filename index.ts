import './src/platform/gestures';
import { registerRootComponent } from 'expo';
import { keepCoveredLayouts } from './src/platform/layout';

keepCoveredLayouts();

// The browser page that only frames the phone-sized app draws nothing itself.
if (!(globalThis as { isFrame?: boolean }).isFrame) {
  registerRootComponent(require('./src/app/App').App);
}
