import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { AnimationViewProps } from './types';

const aspectRatios = { contain: 'xMidYMid meet', cover: 'xMidYMid slice' };

export type { AnimationViewProps } from './types';

/** Plays an animation as soon as it is shown. */
export function AnimationView({ source, loop = false, resizeMode = 'contain', style }: AnimationViewProps) {
  const frame = useRef<View>(null);
  useEffect(() => {
    let isGone = false;
    let stop: (() => void) | undefined;
    import('lottie-web/build/player/lottie_light')
      .then(({ default: player }) => {
        if (isGone) return;
        const animation = player.loadAnimation({
          container: frame.current as unknown as Element,
          renderer: 'svg',
          loop,
          autoplay: true,
          // The player writes into the document it is given.
          animationData: structuredClone(source),
          rendererSettings: { preserveAspectRatio: aspectRatios[resizeMode] },
        });
        stop = () => animation.destroy();
      })
      .catch(() => undefined);
    return () => {
      isGone = true;
      stop?.();
    };
  }, [source, loop, resizeMode]);
  return <View ref={frame} aria-hidden style={style} />;
}
