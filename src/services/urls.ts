import { showAlert } from '@/platform/alert';
import { browser } from '@/platform/browser';
import { clipboard } from '@/platform/clipboard';
import { isIos } from '@/utils/platform';
import { maskSecrets } from '@/utils/reportable';
import { camelCase, kebabCase } from '@/utils/words';
import { AnalyticsService } from './analytics/AnalyticsService';
import { DYNAMIC_LINK_HOST } from './links';

const OPENED_BY_SYSTEM = [
  'mailto',
  'tel',
  'sms',
  'http',
  'https',
  'quarvel',
  'comgooglemapsurl',
  'itms-apps',
];
const GOOGLE_HOST = 'www.google.com';

type ColorResolver = (token: string) => string | undefined;
const plainColors: Record<string, string> = {
  '$colors-baseWhite': '#ffffff',
  '$colors-baseBlack': '#000000',
};
let resolveColor: ColorResolver = (token) => plainColors[token];

/** The theme lies above the services, so it hands its colours in. */
export function connectThemeColors(resolver: ColorResolver) {
  resolveColor = resolver;
}

const colorOf = (token: string) => resolveColor(token) ?? plainColors[token];

export function openUrlInApp(url: string): Promise<void> {
  return browser.openInApp(url, {
    barColor: colorOf('$colors-baseWhite'),
    controlColor: colorOf('$colors-baseBlack'),
  });
}

/** Opens a page, an e-mail, a phone number or another app. A failure ends in an alert, never in an error. */
export function openURL(url?: string | null, options?: { openInApp?: boolean }): Promise<void> | undefined {
  if (!url) return undefined;
  if (options?.openInApp && /^https?:\/\//.test(url)) return openInAppOrSystem(url);
  if (OPENED_BY_SYSTEM.some((scheme) => url.startsWith(scheme))) void openWithSystem(url);
  else void openIfSupported(url);
  return undefined;
}

async function openInAppOrSystem(url: string) {
  const params = { url: maskSecrets(url) };
  AnalyticsService.event('url_open_in_app', params);
  try {
    await openUrlInApp(url);
  } catch (error) {
    AnalyticsService.exception('url_open_in_app_failed', error, params);
    await openWithSystem(url);
  }
}

async function openWithSystem(url: string) {
  AnalyticsService.event('url_open', { url: maskSecrets(url) });
  try {
    await browser.openURL(url);
  } catch {
    showFailedUrlAlert(url);
  }
}

async function openIfSupported(url: string) {
  try {
    if (await browser.canOpenURL(url)) return await openWithSystem(url);
    AnalyticsService.event('url_unsupported', { url: maskSecrets(url) }, 'debug');
  } catch {
    // Shown below like an address that nothing opens.
  }
  showFailedUrlAlert(url);
}

function describeFailure(url: string): { copyText: string; advice: string } {
  if (url.startsWith('mailto:')) {
    return {
      copyText: url.slice('mailto:'.length),
      advice: 'If that looks correct, copy the email address and paste it in your email app.',
    };
  }
  if (url.startsWith('tel:')) {
    return {
      copyText: url.slice('tel:'.length),
      advice: 'If that looks correct, copy the number and paste it in your phone app.',
    };
  }
  return {
    copyText: url,
    advice: 'If that link looks correct, copy the url and paste it in your preferred web browser.',
  };
}

export function showFailedUrlAlert(url: string) {
  const { copyText, advice } = describeFailure(url);
  showAlert('Oops...', `We’re having trouble opening ${copyText} from our app. ${advice}`, [
    { text: 'Close', style: 'cancel' },
    { text: 'Copy', onPress: () => void clipboard.setText(copyText).catch(() => undefined) },
  ]);
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

function splitOnce(text: string, separator: string): [string, string] {
  const at = text.indexOf(separator);
  return at < 0 ? [text, ''] : [text.slice(0, at), text.slice(at + separator.length)];
}

/** The parts of the path; the scheme and a host of our own are left out. */
export function getPathParts(url?: string | null): string[] {
  if (!url) return [];
  const parts = url.replace(/^.*:\/\//, '').split('/');
  return parts[0].includes('quarvel') ? parts.slice(1) : parts;
}

export interface ParsedUrl {
  pathParts: string[];
  qp?: Record<string, string>;
}

export function parseUrl(url = ''): ParsedUrl {
  let [base, query] = splitOnce(url, '?');
  if (base.includes(DYNAMIC_LINK_HOST)) {
    const targets = query
      .split('&')
      .map((pair) => splitOnce(pair, '='))
      .filter(([key, value]) => key === 'link' && value);
    const target = targets.at(-1);
    if (target) [base, query] = splitOnce(decode(target[1]), '?');
  }
  const pathParts = getPathParts(base);
  if (!query) return { pathParts };
  const pairs = query.split('&').map((pair) => {
    const [key, value = ''] = pair.split('=');
    return [camelCase(key), decode(value)];
  });
  return { pathParts, qp: Object.fromEntries(pairs) };
}

/** The file name under which an image is kept; the photo CDN's version and time stamps don't change it. */
export function slugify(text = ''): string {
  const { qp = {} } = parseUrl(text);
  const stamps = ['ixlib', 'ts'].filter((key) => qp[key]).map((key) => `${key}=${qp[key]}`);
  return kebabCase(stamps.reduce((rest, stamp) => rest.replace(stamp, ''), text));
}

const marketingEntities = { '&#x2F;': '/', '&amp;': '&', '&#x3A;': ':', '&#x3F;': '?' };

export const marketingUrl = (text?: string | null): string =>
  Object.entries(marketingEntities).reduce(
    (url, [entity, plain]) => url.replaceAll(entity, plain),
    text ?? '',
  );

export interface Point {
  latitude: number;
  longitude: number;
}

const pointText = (point?: Point) => (point ? `${point.latitude},${point.longitude}` : '');

export function googleMapsTripUrl(points: Point[] = []): string {
  if (isIos) {
    const further = points.slice(2).map((point) => `+to:${pointText(point)}`);
    return `comgooglemapsurl://${GOOGLE_HOST}/maps?f=d&saddr=${pointText(points[0])}&daddr=${pointText(points[1])}${further.join('')}`;
  }
  const between = points.slice(1, -1).map(pointText).join('|');
  const ends = `&origin=${pointText(points[0])}&destination=${pointText(points.at(-1))}`;
  return `https://${GOOGLE_HOST}/maps/dir/?api=1${ends}${between && `&waypoints=${between}`}`;
}
