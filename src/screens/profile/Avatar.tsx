import { Image } from '@/components/image';
import { isSpacingName, type SpacingName, spacingStandards } from '@/components/theme';

interface Props {
  size: number | SpacingName;
  uri?: string | null;
}

/** A person's round picture. */
export function Avatar({ size, uri }: Props) {
  const side = isSpacingName(size) ? spacingStandards[size] : size;
  return (
    <Image
      uri={uri || 'icon_user'}
      width={side}
      height={side}
      scaleVertically
      style={{ borderRadius: side * 2 }}
    />
  );
}
