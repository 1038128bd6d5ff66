import isEqual from 'lodash/isEqual';
import { type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { StatusBar } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { View, type ViewRef } from '@/components/view';
import { SearchFiltersScreenContext } from '@/screens/search/filters/SearchFiltersScreenContext';
import { isAndroid } from '@/utils/platform';
import { isInWindow, UNMEASURED } from './isInWindow';

const MEASURE_EVERY_MS = 1000;

interface Props {
  children: ReactNode;
  /** Told when its content has moved, whether all of it is on the screen. */
  onChange(isVisible: boolean): void;
}

/** Looks once a second where its content is. */
export function VisibilitySensorOld({ children, onChange }: Props) {
  const view = useRef<ViewRef>(null);
  const [rect, setRect] = useState(UNMEASURED);
  const { width, height } = useSafeAreaFrame();
  const { searchFiltersFooterHeight = 0 } = useContext(SearchFiltersScreenContext);
  const report = useLatestCallback(() => onChange(isInWindow(rect, { width, height })));

  useEffect(() => {
    const measure = () =>
      view.current?.measure((_x, _y, ownWidth, ownHeight, pageX, pageY) => {
        const statusBar = isAndroid ? (StatusBar.currentHeight ?? 0) : 0;
        const next = {
          top: pageY - statusBar - searchFiltersFooterHeight,
          bottom: pageY + ownHeight - statusBar,
          right: pageX + ownWidth,
        };
        setRect((last) => (isEqual(last, next) ? last : next));
      });
    const timer = setInterval(measure, MEASURE_EVERY_MS);
    return () => clearInterval(timer);
  }, [searchFiltersFooterHeight]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a report follows each new place
  useEffect(() => report(), [rect, report]);

  return (
    <View setRef={view} collapsable={false}>
      {children}
    </View>
  );
}
