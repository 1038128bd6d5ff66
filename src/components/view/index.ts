export { cutOff } from './cutOff';
export { outOfReach } from './outOfReach';
export type { SpacingProps } from './useSpacingProps';
export { useSpacingProps } from './useSpacingProps';
export type { LayoutProps } from './useViewStyle';
export { useViewStyle } from './useViewStyle';
export type { DividerProps, ViewProps, ViewRef } from './View';
export { View } from './View';
