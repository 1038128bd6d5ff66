import { addAppLifecycleBreadcrumb } from '@/services/analytics/outlets/sentry/breadcrumbs';
import { useAppStateCallbacks } from './useAppStateCallbacks';

const onForeground = () => addAppLifecycleBreadcrumb('foreground');
const onBackground = () => addAppLifecycleBreadcrumb('background');

export function AppStateMonitor() {
  useAppStateCallbacks({ onForeground, onBackground });
  return null;
}
