import { Image } from '@/components/image';

const images = {
  brownText: 'quarvel_logo_brown',
  whiteText: 'quarvel_logo_white',
  brownLogo: 'brown_quarvel_logo',
  whiteLogo: 'white_quarvel_logo',
} as const;

export function Logo({ type }: { type: keyof typeof images }) {
  return <Image uri={images[type]} width={102} height={32} scaleVertically resizeMode="contain" />;
}
