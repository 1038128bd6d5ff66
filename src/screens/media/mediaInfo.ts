import { isUpload } from '@/offline/isUpload';
import type { MediaItem } from '@/store/models/resources';

export type ShownMedia = Partial<Pick<MediaItem, 'id' | 'mediaType' | 'mediaUrl' | 'media'>>;

const VIDEO_ID = /^[\w-]{11}$/;

export const isImage = ({ mediaType }: Pick<ShownMedia, 'mediaType'>) => mediaType === 'Photo';

/** The picture that YouTube shows of a video. */
export const youTubeThumbnail = (videoId: string) => `https://img.youtube.com/vi/${videoId}/hqdefault.jpg`;

export const getVideoId = ({ media }: ShownMedia) => (media?.id == null ? undefined : String(media.id));

export function getMediaItemInfo(item: ShownMedia) {
  const { mediaType, media, mediaUrl } = item;
  const videoId = getVideoId(item);
  const hasMedia = Boolean(media);
  const isVideo = mediaType === 'Video';
  const isPlayableVideo = isVideo && hasMedia && !isUpload(mediaUrl);
  return {
    hasMedia,
    isVideo,
    isPlayableVideo,
    mediaUrl: isPlayableVideo ? youTubeThumbnail(videoId ?? '') : (mediaUrl ?? undefined),
    // One that waits for its upload has no id yet.
    isInvalidVideo: isVideo && !VIDEO_ID.test(videoId ?? ''),
  };
}

/** Whether there is anything to see yet: a photo whose file never arrived would be a hole, as would a video on its way. */
export function canBeShown(item: ShownMedia) {
  const { mediaUrl, isInvalidVideo } = getMediaItemInfo(item);
  return Boolean(mediaUrl) && !isInvalidVideo;
}

/** A video's length as minutes and seconds. */
export function getFormattedDuration({ duration }: { duration?: number | null }) {
  const seconds = Math.round((duration ?? 0) / 1000);
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}
