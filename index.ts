import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';
import { loadSharedCodeWithChunks } from './src/platform/sharedCode';

loadSharedCodeWithChunks();

// The browser page that only frames the phone-sized app draws nothing itself.
if (!(globalThis as { isFrame?: boolean }).isFrame) {
  registerRootComponent(require('./src/app/App').App);
}
