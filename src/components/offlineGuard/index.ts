export type { OfflineNoticeProps } from './OfflineNotice';
export { OfflineNotice } from './OfflineNotice';
export type { OfflineGuardOptions } from './useOfflineGuardedCallback';
export { useOfflineGuardedCallback } from './useOfflineGuardedCallback';
export { useOfflineNotice } from './useOfflineNotice';
