import type { ReactNode } from 'react';
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import type { MarketingItems } from '../../types';

export type TemplateStyle = ViewStyle & TextStyle & ImageStyle;

/** What the renderer gives each component: its own settings as the document writes them, none of them checked. */
export interface TemplateProps<Config extends object = Record<string, unknown>> {
  component?: unknown;
  config?: Partial<Config>;
  content?: MarketingItems;
  style?: TemplateStyle;
  children?: ReactNode;
}
