import { ScaledStyleSheet } from '@/components/theme';

const bar = { height: '3@ms0.3', borderRadius: '@borderRadiusSmall' };

export const sliderStyles = ScaledStyleSheet.create({
  /** Centres the thumbs on the track. */
  slider: { width: '100%', justifyContent: 'center' },
  track: { ...bar, width: '100%', backgroundColor: '$colors-baseGray' },
  fill: { ...bar, backgroundColor: '$colors-interactionActive' },
});
