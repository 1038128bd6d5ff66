export { ButtonBadge } from './ButtonBadge';
export { getHeaderItem } from './getHeaderItem';
export { getHeaderText } from './getHeaderText';
export { NavContainer } from './NavContainer';
export type { HeaderOptions } from './types';
export { HeaderTypes } from './types';
export { useAnimatedHeader } from './useAnimatedHeader';
export { useHeaderHidden } from './useHeaderHidden';
export { useModalHeader } from './useModalHeader';
