import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { openURL } from '@/services/urls';
import { buildSettings } from '@/utils/buildSettings';

const OPENED_OUTSIDE = /^(tel|mailto|maps|geo|sms):/;

/** Development servers have no certificate, and their pages still belong into the viewer. */
export const isInsecureOutsidePage = (url: string) =>
  url.startsWith('http:') && !url.startsWith(`${buildSettings.API_HOST}/`);

/** Whether the viewer loads an address itself; calls, messages and the like go to their own apps. */
export function loadsInViewer({ url }: { url: string }): boolean {
  if (url) AnalyticsService.event('magazine-request-handled', { url });
  if (!OPENED_OUTSIDE.test(url) && !isInsecureOutsidePage(url)) return true;
  openURL(url);
  return false;
}
