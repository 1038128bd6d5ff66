export type { TextMember } from './Text';
export { Text } from './Text';
export type { TextProps } from './TypographyText';
export { androidLineHeightFix } from './TypographyText';
export type { TypographyName } from './typography';
export { baseStyles, markdownStyles, styles } from './typography';
export { useIsHorizontalTablet } from './useIsHorizontalTablet';
export { useOnLinkPressed } from './useOnLinkPressed';
export { Written } from './Written';
