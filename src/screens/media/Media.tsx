import { useEffect, useState } from 'react';
import type { ImageStyle, LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import { colorParser, ScaledStyleSheet, useInsets, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { YouTubePlayer } from '@/platform/youTubePlayer';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { MediaPicture, type MediaPictureProps } from './MediaPicture';
import { getVideoId } from './mediaInfo';
import { PlayButton } from './PlayButton';
import { useMediaItemInfo } from './useMediaItemInfo';

interface MediaProps extends Omit<MediaPictureProps, 'url'> {
  /** The play button of a video reacts. */
  playable?: boolean;
  /** Turning true, it ends the playing of a video. */
  stopPlaying?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ImageStyle>;
}

const HEIGHT_BEFORE_LAYOUT = 300;

/** Plays until the screen loses the focus or the caller ends it. */
function usePlaying(stopPlaying: boolean) {
  const [isPlaying, setIsPlaying] = useState(false);
  const navigation = useSafeNavigation();
  useEffect(() => {
    if (!isPlaying) return;
    if (stopPlaying) return setIsPlaying(false);
    return navigation.addListener('blur', () => setIsPlaying(false));
  }, [isPlaying, stopPlaying, navigation]);
  return [isPlaying, setIsPlaying] as const;
}

/** A photo, or a video with its player. */
export function Media({
  playable = false,
  stopPlaying = false,
  containerStyle,
  ...pictureProps
}: MediaProps) {
  const { mediaItem, height } = pictureProps;
  const info = useMediaItemInfo(mediaItem);
  const [isPlaying, setIsPlaying] = usePlaying(stopPlaying);
  const [ownHeight, setOwnHeight] = useState<number>();
  const { header } = useInsets();
  if (info.isInvalidVideo) return null;

  const videoId = getVideoId(mediaItem) ?? '';
  const ids = { videoId, mediaItemId: mediaItem.id };
  const play = () => {
    setIsPlaying(true);
    AnalyticsService.event('media_youtube_video_started', ids);
  };
  const end = () => {
    setIsPlaying(false);
    AnalyticsService.event('media_youtube_video_ended', ids);
  };
  const fail = (errorType: string) => {
    setIsPlaying(false);
    AnalyticsService.exception('media_youtube_player_error', new Error(errorType), { ...ids, errorType });
  };
  return (
    <View
      onLayout={({ nativeEvent }: LayoutChangeEvent) => setOwnHeight(nativeEvent.layout.height)}
      style={[styles.background, containerStyle]}
    >
      {isPlaying ? (
        <View style={[styles.player, { paddingTop: header }]}>
          <YouTubePlayer
            videoId={videoId}
            height={ownHeight ? ownHeight - header : (height ?? HEIGHT_BEFORE_LAYOUT)}
            onEnded={end}
            onError={fail}
          />
        </View>
      ) : (
        <>
          <MediaPicture {...pictureProps} url={info.mediaUrl} isVideo={info.isPlayableVideo} />
          {info.isPlayableVideo && (
            <PlayButton mediaItemId={mediaItem.id} onPress={playable ? play : undefined} />
          )}
        </>
      )}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  background: { backgroundColor: '$colors-baseBrown' },
  player: { flex: 1, justifyContent: 'center', backgroundColor: colorParser('$colors-black') },
});
