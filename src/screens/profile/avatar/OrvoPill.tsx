import { Image } from '@/components';

const sizes = {
  lightPill: { width: 35, height: 20 },
  lightPillSmall: { width: 26, height: 17 },
  lightPillXSmall: { width: 23, height: 13 },
};

export type OrvoPillType = keyof typeof sizes;

/** The mark of a member. */
export const OrvoPill = ({ type }: { type: OrvoPillType }) => (
  <Image uri="orvo_pill" {...sizes[type]} resizeMode="contain" accessibilityLabel="ORVO member" />
);
