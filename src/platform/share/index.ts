import { browser } from '../browser';
import { clipboard } from '../clipboard';
import { networkUrl } from './networkUrl';
import type { PlatformShare } from './types';

export const share: PlatformShare = {
  async open({ url, message, title }) {
    if (!navigator.share) {
      // The link is what a reader of the share sheet's "Copy" would take along.
      await clipboard.setText(url || message || '');
      return { success: true, message: 'Copy', isCopied: true };
    }
    try {
      await navigator.share({ url, text: message, title });
      return { success: true, message: '' };
    } catch (error) {
      if ((error as Error).name === 'AbortError') return { success: false, message: '' };
      throw error;
    }
  },
  async openNetwork(network, content) {
    await browser.openURL(networkUrl(network, content));
    return { success: true, message: network };
  },
};

export type { ShareContent, ShareNetwork } from './types';
