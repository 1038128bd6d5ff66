import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';

/** Reports the step each time it comes to the front. */
export function useStepView(event: string, params?: object) {
  const report = useLatestCallback(() => AnalyticsService.event(event, params));
  useFocusEffect(useCallback(() => report(), [report]));
}
