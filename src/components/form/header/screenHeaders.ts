import type { IconKey } from '@/components/icon';
import type { LayoutHandler, ScrollHandler } from '../types';

/** What a form tells the header of its screen. */
export interface FormHeaderProps {
  title?: string;
  leftBack?: boolean;
  onLeftPress?(): unknown;
  rightClose?: boolean;
  rightIcon?: { icon?: IconKey; onPress?(): unknown };
  rightLabel?: string;
  onRightPress?(): unknown;
  hideShadow?: boolean;
  [option: string]: unknown;
}

export interface ScreenHeaderOptions extends FormHeaderProps {
  type?: 'ADD_EDIT' | 'NONE';
  disableHeader?: boolean;
}

export type HeaderListeners = readonly [
  onScroll?: ScrollHandler,
  onSubHeaderLayout?: LayoutHandler,
  onTitleLayout?: LayoutHandler,
];

export interface ScreenHeaders {
  useAnimatedHeader(options: ScreenHeaderOptions): HeaderListeners;
  useModalHeader(options: ScreenHeaderOptions): void;
}

const noListeners: HeaderListeners = [];

export const noScreenHeaders: ScreenHeaders = {
  useAnimatedHeader: () => noListeners,
  useModalHeader: () => undefined,
};

/** The header kit belongs to the navigation above; it hands itself in at start-up. */
export const screenHeaders = { ...noScreenHeaders };

export function registerScreenHeaders(headers: ScreenHeaders) {
  Object.assign(screenHeaders, headers);
}
