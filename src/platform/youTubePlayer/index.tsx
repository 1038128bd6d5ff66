import { useEffect, useRef } from 'react';
import { type FrameApi, loadFrameApi } from './loadFrameApi';
import type { YouTubePlayerProps } from './types';

const ENDED = 0;

const errorTypes: Record<number, string | undefined> = {
  2: 'invalid_parameter',
  5: 'HTML5_error',
  100: 'video_not_found',
  101: 'embed_not_allowed',
  150: 'embed_not_allowed',
};

/** Plays at once. */
export function YouTubePlayer({ videoId, height, ...listeners }: YouTubePlayerProps) {
  const box = useRef<HTMLDivElement>(null);
  const latest = useRef(listeners);
  useEffect(() => {
    latest.current = listeners;
  });

  useEffect(() => {
    let player: InstanceType<FrameApi['Player']> | undefined;
    let isGone = false;
    // The script puts a frame in the place of the element that it is given.
    const place = document.createElement('div');
    box.current?.append(place);
    loadFrameApi().then(
      ({ Player }) => {
        if (isGone) return;
        player = new Player(place, {
          videoId,
          width: '100%',
          height: '100%',
          playerVars: { autoplay: 1, controls: 1, loop: 0, rel: 0, playsinline: 1 },
          events: {
            onReady: () => player?.playVideo(),
            onStateChange: ({ data }) => data === ENDED && latest.current.onEnded(),
            onError: ({ data }) => latest.current.onError(errorTypes[data] ?? `error_${data}`),
          },
        });
      },
      () => !isGone && latest.current.onError('player_not_loaded'),
    );
    return () => {
      isGone = true;
      player?.destroy();
      place.remove();
    };
  }, [videoId]);

  return <div ref={box} data-testid="youtube_player" style={{ width: '100%', height }} />;
}

export type { YouTubePlayerProps } from './types';
