export type { IconKey } from './fontIcons';
export { fontIcons, QuarvelIconKeys } from './fontIcons';
export type { IconProps } from './Icon';
export { Icon } from './Icon';
export { isQuarvelIcon } from './isQuarvelIcon';
