import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { takeRestartMark } from '../restart/restartMark';
import type { PlatformBrowser } from './types';

const listeners = new Set<(url: string) => void>();

export const browser: PlatformBrowser = {
  openURL: async (url) => {
    await Linking.openURL(url);
  },
  canOpenURL: (url) => Linking.canOpenURL(url),
  async openInApp(url, { barColor, controlColor }) {
    await openBrowserAsync(url, {
      dismissButtonStyle: 'close',
      toolbarColor: barColor,
      controlsColor: controlColor,
    });
  },
  // The system names the same link again after a restart.
  getInitialURL: async () => ((await takeRestartMark()) ? null : Linking.getInitialURL()),
  addLinkListener(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    listeners.add(listener);
    return () => {
      subscription.remove();
      listeners.delete(listener);
    };
  },
  emitLink(url) {
    for (const listener of listeners) listener(url);
  },
};
