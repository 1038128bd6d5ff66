import { useEffect, useState } from 'react';
import { AnimationView, type AnimationViewProps } from '@/platform/animation';
import { animations } from './animations';

interface AnimationProps extends Omit<AnimationViewProps, 'source'> {
  name: keyof typeof animations;
}

/** Plays one of the app's animations as soon as it is shown. */
export function Animation({ name, ...props }: AnimationProps) {
  const [source, setSource] = useState<object>();
  useEffect(() => {
    let isCurrent = true;
    animations[name]()
      .then(({ default: document }) => isCurrent && setSource(document))
      // An ornament: the screen does without.
      .catch(() => undefined);
    return () => {
      isCurrent = false;
    };
  }, [name]);
  return source ? <AnimationView {...props} source={source} /> : null;
}
