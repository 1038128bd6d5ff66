import { useContext, useMemo } from 'react';
import type { FlexStyle, StyleProp, ViewStyle } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import {
  type ColorToken,
  colorParser,
  designStandards,
  isSpacingName,
  type StandardsName,
  scaleParser,
  standardsParser,
} from '../theme';
import { type SpacingProps, spacingStyle } from './useSpacingProps';
import { useStable } from './useStable';

export interface LayoutProps<Style = ViewStyle> extends SpacingProps {
  justifyContent?: FlexStyle['justifyContent'];
  alignItems?: FlexStyle['alignItems'];
  alignSelf?: FlexStyle['alignSelf'];
  flex?: boolean | number;
  flexShrink?: boolean | number;
  flexWrap?: FlexStyle['flexWrap'];
  backgroundColor?: ColorToken;
  /** A number or percentage as it is, or a size such as "300@s". */
  maxWidth?: number | string;
  /** Keeps a column of content readable on wide screens. */
  limitWidthForTablets?: boolean;
  borderRadius?: StandardsName;
  style?: StyleProp<Style>;
}

function parseMaxWidth(maxWidth: number | string) {
  return typeof maxWidth === 'number' || maxWidth.endsWith('%') ? maxWidth : scaleParser(maxWidth);
}

function layoutStyle(props: LayoutProps<unknown>): ViewStyle {
  const {
    justifyContent = 'flex-start',
    alignItems = 'stretch',
    alignSelf = 'auto',
    flex,
    flexShrink,
    flexWrap,
    backgroundColor,
    maxWidth,
    limitWidthForTablets,
    borderRadius,
    ...others
  } = props;
  const style: ViewStyle = { justifyContent, alignItems, alignSelf, ...spacingStyle(others) };
  if (flex) style.flex = Number(flex);
  if (flexShrink) style.flexShrink = Number(flexShrink);
  if (flexWrap) style.flexWrap = flexWrap;
  if (backgroundColor) style.backgroundColor = colorParser(backgroundColor);
  if (maxWidth) style.maxWidth = parseMaxWidth(maxWidth) as ViewStyle['maxWidth'];
  if (limitWidthForTablets) style.maxWidth = designStandards.tabletConstraint;
  if (borderRadius) style.borderRadius = standardsParser(borderRadius, false, 0.5);
  return style;
}

const layoutNames = new Set([
  'justifyContent',
  'alignItems',
  'alignSelf',
  'flex',
  'flexShrink',
  'flexWrap',
  'backgroundColor',
  'maxWidth',
  'limitWidthForTablets',
  'borderRadius',
  'style',
]);
const spacedStyleRegex = /^(margin|padding|top$|bottom$|left$|right$|width$|height$)|gap$/i;

/** What is left for the platform view: native views would take "marginTop" and the like for styles. */
export function omitLayoutProps<T extends object>(props: T): Omit<T, keyof LayoutProps> {
  const isLayout = ([name, value]: [string, unknown]) =>
    layoutNames.has(name) || (isSpacingName(value) && spacedStyleRegex.test(name));
  return Object.fromEntries(Object.entries(props).filter((entry) => !isLayout(entry))) as T;
}

/** Turns layout properties into a style list; the caller's own style comes last. */
export function useViewStyle<Style = ViewStyle>(props: LayoutProps<Style>): StyleProp<Style> {
  const { style, children: _, ...layoutProps } = props as typeof props & { children?: unknown };
  // Sizes are worked out anew when the screen changes.
  const stable = useStable({ ...layoutProps, frame: useContext(SafeAreaFrameContext) });
  const layout = useMemo(() => layoutStyle(stable), [stable]);
  return useMemo(() => [layout as Style, style] as StyleProp<Style>, [layout, style]);
}
