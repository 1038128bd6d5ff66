import { PixelRatio } from 'react-native';
import { buildSettings } from '@/utils/buildSettings';
import { isIos } from '@/utils/platform';

const pixelRatio = PixelRatio.get();
const imgixHost = /^https:\/\/[a-z-]+\.imgix\.net/i;

interface Size {
  width: number;
  height: number;
}

export function DEFAULT_FASTLY_PARAMS(url: string): string {
  const iosFormat = /\.png$/i.test(url) ? 'png' : 'jpeg';
  return `format=${isIos ? iosFormat : 'webp'}&fit=bounds`;
}

/** The address on the photo CDN, or nothing when the photo does not come from there. */
function convertImgixUrl(url: string): string | undefined {
  const photoCdn = buildSettings.FASTLY_PHOTOS;
  if (!photoCdn || !url?.startsWith('https')) return undefined;
  if (url.includes('imgix')) return url.replace(imgixHost, photoCdn);
  return url.includes(photoCdn) ? url : undefined;
}

function withParams(url: string, params: string): string {
  const photo = convertImgixUrl(url);
  if (!photo) return url;
  return `${photo}${photo.includes('?') ? '&' : '?'}${DEFAULT_FASTLY_PARAMS(url)}${params}`;
}

export const fullMediaUrl = (url: string, { width, height }: Size): string =>
  withParams(url, `&quality=80&width=${width}&height=${height}&fit=cover&dpr=${pixelRatio}`);

export const previewMediaUrl = (url: string, { width, height }: Size): string =>
  withParams(url, `&width=${width}&height=${height}&optimize=high&fit=cover&dpr=${pixelRatio}&quality=35`);

export const offlineMediaUrl = (url: string): string => withParams(url, '&dpr=1&quality=35');
