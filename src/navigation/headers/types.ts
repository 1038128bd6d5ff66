import type { IconKey, TypographyName } from '@/components';
import type { ColorToken } from '@/components/theme';

export const HeaderTypes = {
  Default: 'DEFAULT',
  /** For screens whose content starts with a picture under the header. */
  Transparent: 'TRANSPARENT',
  TransparentNeutralClose: 'TRANSPARENT_NEUTRAL_CLOSE',
} as const;

/** The form kinds "ADD_EDIT", "BASIC" and "NONE" are taken as well. */
export type HeaderType = (typeof HeaderTypes)[keyof typeof HeaderTypes] | 'ADD_EDIT' | 'BASIC' | 'NONE';

export interface HeaderItem {
  icon?: IconKey;
  tintColor?: ColorToken;
  backgroundColor?: ColorToken;
  onPress?(): unknown;
}

export interface HeaderOptions {
  title?: string;
  labelStyle?: TypographyName;
  type?: HeaderType;
  leftBack?: boolean;
  leftMore?: boolean;
  leftIcon?: HeaderItem;
  onLeftPress?(): unknown;
  rightClose?: boolean;
  rightIcon?: HeaderItem;
  /** Shown when `rightIcon` has a press handler and no icon. */
  rightLabel?: string;
  onRightPress?(): unknown;
  hideShadow?: boolean;
  /** Lays nothing over the content, which can be seen and pressed up to the top. */
  isEmpty?: boolean;
  /** Leaves the screen's header as it is. */
  disableHeader?: boolean;
}

/** Form headers sit lower and have a smaller title. */
export const isFormType = (type?: HeaderType) => type === 'ADD_EDIT' || type === 'BASIC';
