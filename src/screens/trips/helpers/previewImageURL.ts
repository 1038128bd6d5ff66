import { buildSettings } from '@/utils/buildSettings';

interface Size {
  width?: number | null;
  height?: number | null;
}

/** The picture of a trip's route; none before the server has one. */
export function previewImageURL(
  tripId: string,
  routingStatus: string | null | undefined,
  { width, height }: Size,
  baseUrl?: string | null,
): string {
  if (routingStatus !== 'OK') return '';
  // The cache of pictures looks for the time in exactly this place, and leaves it out of its names.
  const stamp = `ts=${Date.now()}&`;
  const size = `${width ? `&width=${width}` : ''}${height ? `&height=${height}` : ''}`;
  return `${baseUrl || buildSettings.API_URL}/trips/static-image?${stamp}trip=${tripId}${size}&double_size=1&`;
}
