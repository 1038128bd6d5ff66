import type { ImageStyle, StyleProp } from 'react-native';
import { Image } from '@/components';
import { partnerTypes } from './partnerTypes';

interface Props {
  partnerType?: string | null;
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
}

export function DiscountPartnerStamp({ partnerType, width = 34, height = 36, style }: Props) {
  if (!partnerType) return null;
  return (
    <Image
      uri={partnerType === partnerTypes.PREMIUM_PARTNER ? 'premium_discount_partner' : 'discount_partner'}
      width={width}
      height={height}
      scaleVertically
      resizeMode="cover"
      style={style}
    />
  );
}
