import { useEffect, useMemo } from 'react';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { getMediaItemInfo, getVideoId, type ShownMedia } from './mediaInfo';

/** What an item is, and how it can be shown. Reports videos that can't be. */
export function useMediaItemInfo(item: ShownMedia) {
  const info = useMemo(() => getMediaItemInfo(item), [item]);
  const { isInvalidVideo } = info;
  const { id: mediaItemId, mediaType } = item;
  const videoId = getVideoId(item);
  useEffect(() => {
    if (!isInvalidVideo) return;
    AnalyticsService.exception('media_invalid_youtube_id', new Error('Invalid YouTube video ID detected'), {
      invalidId: videoId ?? 'undefined',
      mediaItemId,
      mediaType,
    });
  }, [isInvalidVideo, videoId, mediaItemId, mediaType]);
  return info;
}
