import { useEffect } from 'react';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { useAppSelector } from '@/store/react';
import { selectIsAuthenticated, selectSession } from '@/store/session/sessionSelectors';

export function AnalyticsSessionMonitor() {
  const session = useAppSelector(selectSession);
  const authenticated = useAppSelector(selectIsAuthenticated);
  useEffect(() => {
    AnalyticsService.event('session_changed', { userId: session?.userId ?? null, authenticated });
  }, [session, authenticated]);
  return null;
}
