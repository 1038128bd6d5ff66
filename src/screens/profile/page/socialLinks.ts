import type { IconKey } from '@/components/icon';
import type { User } from '@/store/models/resources';
import { toWebAddress } from '@/utils/webAddress';

interface SocialLink {
  icon: IconKey;
  eventID: string;
  label: string;
  /** Missing where what was typed leads to no page. */
  url?: string;
}

/** A handle is one segment of a path, whatever was typed. */
function getPageOf(site: string, handle: string) {
  const name = handle.trim().replace(/^@/, '');
  try {
    return name && !/^\.+$/.test(name) ? `https://${site}/${encodeURIComponent(name)}` : undefined;
  } catch {
    // Half of a character that takes two.
    return undefined;
  }
}

/** Another user typed it: scripts and other apps are not to be opened. */
function getWebsite(text: string) {
  const address = toWebAddress(text).replace(/^https?:/i, (scheme) => scheme.toLowerCase());
  return /^https?:\/\/[^/]/.test(address) ? address : undefined;
}

/** The pages of a user elsewhere, in the order in which they are shown. */
export function getSocialLinks({ instagram, twitter, website }: Partial<User>): SocialLink[] {
  const links: SocialLink[] = [];
  if (instagram)
    links.push({
      icon: 'instagram',
      eventID: 'view_user_instagram',
      label: 'Instagram',
      url: getPageOf('www.instagram.com', instagram),
    });
  if (twitter)
    links.push({
      icon: 'twitter',
      eventID: 'view_user_twitter',
      label: 'Twitter',
      url: getPageOf('www.twitter.com', twitter),
    });
  if (website)
    links.push({ icon: 'web', eventID: 'view_user_website', label: 'Website', url: getWebsite(website) });
  return links;
}
