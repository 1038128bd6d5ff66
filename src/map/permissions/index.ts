export { checkPermission } from './checkPermission';
export { PERMISSION_CONFIG } from './PERMISSION_CONFIG';
export { usePermissions } from './usePermissions';
