import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback } from 'react';
import type { ScrollView } from 'react-native';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';

const DELAY_MS = 500;

/** Goes up when the screen is asked to, once the way back to it has been seen. */
export function useScrollToTop(scrollView: RefObject<ScrollView | null>) {
  const { scrollToTop } = useRouteParams<'MyQuarvelAlerts'>();
  const { setParams } = useSafeNavigation();
  useFocusEffect(
    useCallback(() => {
      if (!scrollToTop) return;
      const timer = setTimeout(() => {
        scrollView.current?.scrollTo({ y: 0, animated: true });
        setParams({ scrollToTop: undefined });
      }, DELAY_MS);
      return () => clearTimeout(timer);
    }, [scrollToTop, scrollView, setParams]),
  );
}
