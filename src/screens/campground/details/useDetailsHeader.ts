import { useContext } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { ScreenModeContext, useMountEffect } from '@/components';
import { HeaderTypes, useAnimatedHeader } from '@/navigation/headers';
import { useMediaListDimensions } from '../media/useMediaListDimensions';
import { useCampground, useCampgroundMedia } from './useCampground';

interface Options {
  hasMedia: boolean;
  navigateToEdit(): void;
  onScrolled(y: number): void;
}

/** The header lies over the photos and fills when they have scrolled away. */
export function useDetailsHeader({ hasMedia, navigateToEdit, onScrolled }: Options) {
  const { id, name, type, claimed } = useCampground();
  const media = useCampgroundMedia();
  const mode = useContext(ScreenModeContext);
  const isClaimed = type === 'campgrounds' && claimed;
  const canEdit = id && !isClaimed && mode !== 'modal';
  const [onScroll, onMediaLayout, onNameLayout] = useAnimatedHeader(
    {
      title: name,
      leftBack: mode === 'screen',
      rightClose: mode === 'modal',
      rightIcon: canEdit ? { icon: 'edit', onPress: navigateToEdit } : undefined,
      type: media.length > 0 ? HeaderTypes.Transparent : HeaderTypes.Default,
    },
    ({ nativeEvent }) => onScrolled(nativeEvent.contentOffset.y),
  );

  const { width, height } = useMediaListDimensions(hasMedia);
  useMountEffect(() =>
    onNameLayout({ nativeEvent: { layout: { x: 0, y: 0, width, height } } } as LayoutChangeEvent),
  );
  return { onScroll, onMediaLayout, onNameLayout };
}
