/*
 * Plays one of the app's bundled animations, stretched over its parent: the full width and height
 * override those in the document's style.
 */
import { Animation } from '@/components';
import { animations } from '@/components/image/animations';
import type { TemplateProps } from './TemplateProps';

interface Config {
  animationKey: keyof typeof animations;
  loop: boolean;
}

export function MarketingAnimation({ config, style }: TemplateProps<Config>) {
  const { animationKey, loop = true } = config ?? {};
  // Own keys only, so an unknown or inherited name draws nothing.
  if (!animationKey || !Object.hasOwn(animations, animationKey)) return null;
  return (
    <Animation
      name={animationKey}
      loop={loop}
      resizeMode="contain"
      style={{ ...style, width: '100%', height: '100%' }}
    />
  );
}
