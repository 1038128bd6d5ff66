import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';

/** Reports a step each time that it comes to the front. */
export const useStepView = (event: string) =>
  useFocusEffect(useCallback(() => AnalyticsService.event(event), [event]));
