import type { LayoutChangeEvent } from 'react-native';
import { View } from '@/components';
import type { JoinedMediaItem } from '@/store/models/selectors';
import { useMediaListDimensions } from './useMediaListDimensions';

interface Props {
  hasMedia: boolean;
  isInstant: boolean;
  media: JoinedMediaItem[];
  onSubHeaderLayout?(event: LayoutChangeEvent): void;
}

export function CampgroundMediaHeader({ hasMedia, onSubHeaderLayout }: Props) {
  return <View onLayout={onSubHeaderLayout} style={useMediaListDimensions(hasMedia)} />;
}
