import { Share } from 'react-native';
import { browser } from '../browser';
import { networkUrl } from './networkUrl';
import type { PlatformShare } from './types';

export const share: PlatformShare = {
  async open({ url, message = '', title, subject }) {
    const result = await Share.share({ url, message, title }, { subject, dialogTitle: title });
    return { success: result.action === Share.sharedAction, message: result.activityType ?? '' };
  },
  async openNetwork(network, content) {
    await browser.openURL(networkUrl(network, content));
    return { success: true, message: network };
  },
};

export type { ShareContent, ShareNetwork } from './types';
