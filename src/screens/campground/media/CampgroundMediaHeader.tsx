import type { LayoutChangeEvent } from 'react-native';
import type { JoinedMediaItem } from '@/store/models/selectors';

interface Props {
  hasMedia: boolean;
  isInstant: boolean;
  media: JoinedMediaItem[];
  onSubHeaderLayout?(event: LayoutChangeEvent): void;
}

export function CampgroundMediaHeader(_props: Props) {
  return null;
}
