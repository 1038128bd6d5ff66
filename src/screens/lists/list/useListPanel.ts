import { useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { isWeb } from '@/utils/platform';

const SLIDE_MS = 250;

/** The rows lie over the map, and slide down to uncover it. */
export function useListPanel(onUncovered: () => void) {
  const { height } = useSafeAreaFrame();
  const [isMap, setIsMap] = useState(false);
  /** How much of the map is uncovered, from 0 to 1. */
  const uncovered = useSharedValue(0);
  const reportUncovered = useLatestCallback(onUncovered);

  const toggle = () => {
    AnalyticsService.event('list_toggle_screen_type', { map: !isMap });
    setIsMap(!isMap);
    uncovered.value = withTiming(isMap ? 0 : 1, { duration: SLIDE_MS }, (isFinished) => {
      'worklet';
      if (isFinished && !isMap) scheduleOnRN(reportUncovered);
    });
  };

  // What is covered or out of sight must not be reached by the keyboard either.
  const panelStyle = useAnimatedStyle(() => {
    const visibility = uncovered.value === 1 ? 'hidden' : 'inherit';
    return {
      transform: [{ translateY: uncovered.value * height }],
      ...(isWeb && { visibility }),
    };
  });
  const mapStyle = useAnimatedStyle(() => {
    const visibility = uncovered.value > 0 ? 'inherit' : 'hidden';
    return { ...((isWeb && { visibility }) as object) };
  });
  return { isMap, toggle, panelStyle, mapStyle };
}
