import { Image } from '@/components/image';
import { moderateScale, type StandardsName, standardsParser } from '@/components/theme';
import type { LayoutProps } from '@/components/view';

export interface AvatarPictureProps extends Omit<LayoutProps, 'style'> {
  /** Default a silhouette. */
  uri?: string | null;
  /** The diameter: design units, or a spacing name. */
  size?: number | StandardsName;
}

export const getDiameter = (size: AvatarPictureProps['size']) =>
  typeof size === 'number' ? moderateScale(size, 0.6) : standardsParser(size, true, 0.8);

/** A person's round picture, to look at only. */
export function AvatarPicture({ uri, size, ...layout }: AvatarPictureProps) {
  const diameter = getDiameter(size);
  return (
    <Image
      {...layout}
      uri={uri || 'icon_user'}
      width={diameter}
      height={diameter}
      disableDimensionScaling
      style={{ borderRadius: diameter / 2 }}
    />
  );
}
