import type { ScaledStyle } from '@/components/theme/ScaledStyleSheet';
import { marketingImageFolder } from '@/utils/photoHost';
import type { MarketingDocument, MarketingItem, MarketingTemplate } from '../../types';

type Values = Record<string, unknown>;

// The writing of the documents, which are plain JSON.

export const template = (
  id: string,
  items: MarketingItem[],
  more: MarketingDocument = {},
): MarketingTemplate => ({ id, template: true, content: { ...more, items } });

const holding = (items: MarketingItem[]) => (items.length > 0 ? { content: { items } } : {});

const boxed =
  (component: string) =>
  (style: ScaledStyle, ...items: MarketingItem[]): MarketingItem => ({
    component,
    style,
    ...holding(items),
  });

export const container = boxed('container');
export const row = (style: ScaledStyle, ...items: MarketingItem[]) =>
  container({ flexDirection: 'row', ...style }, ...items);

/** The same box with settings. */
export const withConfig = (config: Values, item: MarketingItem): MarketingItem => ({ ...item, config });

export const scroll = (config: Values, style: ScaledStyle, ...items: MarketingItem[]) =>
  withConfig(config, boxed('scroll')(style, ...items));

export const text = (words: string, style: ScaledStyle, config: Values = {}): MarketingItem => ({
  component: 'text',
  config: { text: words, ...config },
  style,
});

export const font = (
  fontSize: number | string,
  lineHeight: number | string,
  fontFamily: string,
  color?: string,
): ScaledStyle => ({ fontSize, lineHeight, fontFamily, ...(color && { color }) });

type Size = number | string;

/** A picture that shrinks into the screen. */
export const image = (
  uri: string,
  [width, height, maxWidth]: [Size, Size, Size],
  style?: ScaledStyle,
): MarketingItem => ({
  component: 'image',
  config: { uri, resize: true, width, height, maxWidth },
  ...(style && { style }),
});

export const marketingImage = (name: string, ...rest: [size: [Size, Size, Size], style?: ScaledStyle]) =>
  image(`${marketingImageFolder}${name}`, ...rest);

export const icon = (key: string, tintColor: string, size: string): MarketingItem => ({
  component: 'icon',
  config: { icon: key, tintColor, size },
});

export const action = (
  kind: string,
  actionConfig: Values | undefined,
  items: MarketingItem[],
  event: { eventID?: string; eventData?: Values } = {},
): MarketingItem => ({
  component: 'action',
  config: { action: kind, ...(actionConfig && { actionConfig }), ...event },
  ...holding(items),
});

export const filter = (config: Values, ...items: MarketingItem[]): MarketingItem => ({
  component: 'filter',
  config,
  ...holding(items),
});
