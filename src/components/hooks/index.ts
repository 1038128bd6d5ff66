export type { ScreenMode } from './ScreenModeContext';
export { ScreenModeContext } from './ScreenModeContext';
export { useComponentDimensions } from './useComponentDimensions';
export { useDisableAndroidBack } from './useDisableAndroidBack';
export { useErrorHandler, useGuardedCallback } from './useGuardedCallback';
export type { Insets } from './useInsets';
export { useInsets, useInsetsPadding } from './useInsets';
export { useMountEffect } from './useMountEffect';
export { useHasChanged, usePrevious } from './usePrevious';
