import type { ImageSourcePropType } from 'react-native';
import { fullMediaUrl, previewMediaUrl } from '@/services/mediaUrls';
import { images } from './images';

interface DrawnSize {
  width?: unknown;
  height?: unknown;
}

export const isRemote = (uri: string | undefined): uri is string => Boolean(uri?.startsWith('http'));

/** The address to load: for a remote photo a copy cut to the drawn size, or its cached copy. */
export function imageAddress(
  uri: string | undefined,
  { width, height }: DrawnSize,
  { isPreview, cached }: { isPreview?: boolean; cached?: string },
): string | undefined {
  if (!isRemote(uri)) return uri || undefined;
  if (cached) return cached;
  if (!width || !height) return undefined;
  const size = { width: width as number, height: height as number };
  const url = uri.replace('ixlib=rb-3.1.0', 'ixlib=rb-3.1.1');
  return isPreview ? previewMediaUrl(url, size) : fullMediaUrl(url, size);
}

const isPath = (address: string) => /[:/]/.test(address);

/** What the platform loads for an address or a resource name; an unknown name draws nothing. */
export function platformSource(address: string): ImageSourcePropType | undefined {
  if (Object.hasOwn(images, address)) return images[address as keyof typeof images];
  return isPath(address) ? { uri: address } : undefined;
}
