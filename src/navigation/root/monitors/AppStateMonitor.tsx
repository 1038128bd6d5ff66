import { uploadMediaPendingUpload } from '@/actions/uploads/uploadMediaPendingUpload';
import { commitModelsPendingSave } from '@/actions/write/commitModelsPendingSave';
import { continueDownload } from '@/offline/download/downloadDatabase';
import { addAppLifecycleBreadcrumb } from '@/services/analytics/outlets/sentry/breadcrumbs';
import { useAppDispatch } from '@/store/react';
import { isWeb } from '@/utils/platform';
import { useAppStateCallbacks } from './useAppStateCallbacks';

const onBackground = () => addAppLifecycleBreadcrumb('background');

export function AppStateMonitor() {
  const dispatch = useAppDispatch();
  const onForeground = () => {
    addAppLifecycleBreadcrumb('foreground');
    // A write can get lost on a weak connection that never counts as gone, so that no reconnect sends it.
    dispatch(commitModelsPendingSave());
    dispatch(uploadMediaPendingUpload());
    if (isWeb) dispatch(continueDownload());
  };
  useAppStateCallbacks({ onForeground, onBackground });
  return null;
}
