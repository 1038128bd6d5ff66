import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { standardsParser } from '@/components';

interface Heights {
  windowHeight: number;
  /** 0 before the first layout. */
  mapHeight: number;
  headerHeight: number;
  resultCount: number | null;
}

/** The sheet is as high as the window but begins at the top of the map: the part below the map can't be seen. */
export function getSnapPoints({ windowHeight, mapHeight, headerHeight, resultCount }: Heights) {
  if (!mapHeight) return undefined;
  const hidden = windowHeight - mapHeight;
  return [
    headerHeight + hidden,
    resultCount ? windowHeight - standardsParser('medium') : mapHeight / 4 + hidden,
  ];
}

export function useSearchSnapPoints(heights: Omit<Heights, 'windowHeight'>) {
  const { height: windowHeight } = useWindowDimensions();
  const { mapHeight, headerHeight, resultCount } = heights;
  return useMemo(
    () => getSnapPoints({ windowHeight, mapHeight, headerHeight, resultCount }),
    [windowHeight, mapHeight, headerHeight, resultCount],
  );
}
