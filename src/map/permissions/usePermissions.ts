import { useMemo } from 'react';
import { useGuardedCallback } from '@/components/hooks';
import type { PermissionKind } from '@/platform/permissions';
import { useAppDispatch } from '@/store/react';
import { checkPermission } from './checkPermission';
import { requestPermission as request } from './requestPermission';

export function usePermissions() {
  const dispatch = useAppDispatch();
  const requestPermission = useGuardedCallback(
    (kind: PermissionKind, showAlerts?: boolean, onPromptClosed?: () => void) =>
      dispatch(request(kind, showAlerts, onPromptClosed)),
    [dispatch],
  );
  return useMemo(() => ({ checkPermission, requestPermission }), [requestPermission]);
}
