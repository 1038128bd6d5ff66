import { mediaPicker, type PickedFile } from '@/platform/mediaPicker';
import { QuarvelError } from '@/utils/errors';

export interface PickedMedia extends PickedFile {
  type: 'mediaItems';
  mediaType: 'Photo' | 'Video';
  /** What screens show of the file. */
  mediaUrl: string;
}

interface PickerOptions {
  multiple: false;
  mediaType: 'photo';
}

async function openPicker(_options: PickerOptions): Promise<PickedMedia[] | undefined> {
  // A picker that can't open, for want of a permission perhaps, counts as cancelled.
  const photo = await mediaPicker.pickPhoto().catch(() => undefined);
  if (!photo) return undefined;
  if (photo.mime.includes('gif')) throw new QuarvelError('We no longer support gifs.');
  return [{ ...photo, type: 'mediaItems', mediaType: 'Photo', mediaUrl: photo.path }];
}

/** The way into the photo library. */
export const MediaPicker = { openPicker };
