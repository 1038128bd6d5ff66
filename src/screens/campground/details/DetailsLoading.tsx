import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { Spinner, View } from '@/components';
import { useMediaListDimensions } from '../media/useMediaListDimensions';

interface Props {
  hasMedia: boolean;
  onMediaLayout(event: LayoutChangeEvent): void;
}

const RING_AFTER_MS = 200;

/** A ring that shows for a moment only would make a fast page look slow. */
function LateRing() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsLate, RING_AFTER_MS, true);
    return () => clearTimeout(timer);
  }, []);
  if (!isLate) return null;
  return <Spinner size="large" color="$colors-baseGray" />;
}

/** Stands for the page until there is something to show. The header already finds the size of the photos. */
export function DetailsLoading({ hasMedia, onMediaLayout }: Props) {
  const { height } = useSafeAreaFrame();
  const media = useMediaListDimensions(hasMedia);
  return (
    <View.Column
      backgroundColor="$colors-baseWhite"
      alignItems="center"
      justifyContent="center"
      style={{ height }}
    >
      <View
        onLayout={onMediaLayout}
        style={[{ position: 'absolute', top: 0, left: 0, opacity: 0, pointerEvents: 'none' }, media]}
      />
      <LateRing />
    </View.Column>
  );
}
