import { buildSettings } from '@/utils/buildSettings';
import type { PlatformBrowser } from './types';

const listeners = new Set<(url: string) => void>();

const emitLink = (url: string) => {
  for (const listener of listeners) listener(url);
};
const isOwnLink = (url: string) => url.startsWith(`${buildSettings.DEEP_LINK_SCHEME}://`);
const isWebPage = (url: string) => /^https?:/i.test(url);
const isForOtherProgram = (url: string) => /^(mailto|tel|sms):/i.test(url);

function openTab(url: string) {
  const tab = window.open(url, '_blank');
  if (!tab) throw new Error('The browser did not open the page');
  tab.opener = null;
}

export const browser: PlatformBrowser = {
  async openURL(url) {
    // A phone would hand the app's own links back to the app.
    if (isOwnLink(url)) emitLink(url);
    else if (isForOtherProgram(url)) window.location.assign(url);
    else if (isWebPage(url)) openTab(url);
    else throw new Error('The browser cannot open this kind of address');
  },
  canOpenURL: async (url) => isOwnLink(url) || isWebPage(url) || isForOtherProgram(url),
  openInApp: async (url) => openTab(url),
  getInitialURL: async () => window.location.href,
  addLinkListener(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  emitLink,
};
