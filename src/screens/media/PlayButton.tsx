import { EventedTouchableOpacity, Image, ScaledStyleSheet, scaleParser, View } from '@/components';

interface Props {
  mediaItemId?: string;
  /** Without it the button only marks the picture as a video's. */
  onPress?(): void;
}

export function PlayButton({ mediaItemId, onPress }: Props) {
  const side = scaleParser('33@s');
  const picture = <Image uri="icon_play_button" width={side} height={side} disableDimensionScaling />;
  return (
    <View pointerEvents={onPress ? 'box-none' : 'none'} style={styles.center}>
      {onPress ? (
        <EventedTouchableOpacity
          eventID="video_play"
          eventData={{ videoId: mediaItemId }}
          testID="play_video"
          accessibilityLabel="Play video"
          onPress={onPress}
          style={styles.target}
        >
          {picture}
        </EventedTouchableOpacity>
      ) : (
        picture
      )}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  center: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  target: { padding: '@medium' },
});
