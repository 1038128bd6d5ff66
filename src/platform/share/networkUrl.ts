import type { ShareContent, ShareNetwork } from './types';

export function networkUrl(network: ShareNetwork, { url = '', message = '' }: ShareContent): string {
  if (network === 'facebook')
    return `https://www.facebook.com/sharer/sharer.php?u=${encodeURIComponent(url)}`;
  // The message holds the link already on Android.
  const text = message.replace(url, '').trim();
  return `https://twitter.com/intent/tweet?text=${encodeURIComponent(text)}&url=${encodeURIComponent(url)}`;
}
