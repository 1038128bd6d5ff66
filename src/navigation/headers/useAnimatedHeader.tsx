import { useNavigation } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useInsets } from '@/components/hooks';
import { AnimatedHeader } from './AnimatedHeader';
import { getLeftItem, getRightItem } from './animatedHeaderItems';
import { getHeaderFades } from './headerFade';
import { useSheetClose } from './SheetCloseContext';
import { type HeaderOptions, HeaderTypes } from './types';
import { type ScrollListener, useHeaderScroll } from './useHeaderScroll';
import { useStableOptions } from './useStableOptions';

type LayoutListener = (event: LayoutChangeEvent) => void;

function useMeasuredHeight(): [number, LayoutListener] {
  const [height, setHeight] = useState(0);
  return [height, useCallback((event) => setHeight(event.nativeEvent.layout.height), [])];
}

/**
 * The standard header of a full screen. Gives the scroll handler for the screen's animated scroll view and the
 * layout handlers of its sub-header and of its own title, in this order.
 */
export function useAnimatedHeader(headerOptions: HeaderOptions = {}, scrollListener?: ScrollListener) {
  const navigation = useNavigation();
  const options = useStableOptions(headerOptions);
  const closeSheet = useSheetClose();
  const { header: height } = useInsets();
  const { y, onScroll } = useHeaderScroll(scrollListener);
  const [subHeader, onSubHeaderLayout] = useMeasuredHeight();
  const [title, onTitleLayout] = useMeasuredHeight();

  useLayoutEffect(() => {
    if (options.type === 'NONE') return navigation.setOptions({ headerShown: false });
    if (options.disableHeader) return;
    if (options.isEmpty)
      return navigation.setOptions({ headerTransparent: true, title: '', header: () => null });
    const hidesRightItem = options.type === HeaderTypes.Transparent && !options.rightClose;
    const fades = getHeaderFades({ subHeader, title, header: height }, hidesRightItem);
    const items = { options, closeSheet, y, fades, goBack: () => navigation.goBack() };
    navigation.setOptions({
      headerTransparent: true,
      title: '',
      header: () => (
        <AnimatedHeader
          options={options}
          y={y}
          fades={fades}
          subHeaderHeight={subHeader}
          repeatsTitle={title > 0}
          height={height}
          isInSheet={closeSheet !== undefined}
          left={getLeftItem(items)}
          right={getRightItem(items)}
        />
      ),
    });
  }, [navigation, options, closeSheet, height, subHeader, title, y]);

  return [onScroll, onSubHeaderLayout, onTitleLayout] as const;
}
