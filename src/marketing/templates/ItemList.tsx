import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { type ScaledStyle, ScaledStyleSheet } from '@/components';
import { isPlainObject } from '@/utils/objects';
import { isWeb } from '@/utils/platform';
import type { MarketingItem, MarketingItems } from '../types';
import { ComponentBoundary } from './ComponentBoundary';
import { getComponent } from './getComponent';

// No real page comes near it, and a deeper one could end the app.
const DEEPEST_LEVEL = 100;

const asObject = (value: unknown) => (isPlainObject(value) ? value : undefined);

function resolveStyle(style: unknown) {
  if (!isPlainObject(style)) return undefined;
  const { item } = ScaledStyleSheet.create({ item: style as ScaledStyle });
  const resolved = { ...StyleSheet.flatten(item) };
  // Pages say "none" for a line that doesn't wrap, which phones don't know.
  if ((resolved.flexWrap as string) === 'none') resolved.flexWrap = 'nowrap';
  if (!isWeb || resolved.flex === undefined) return resolved;
  // As on phones: 0 means as wide as the content, and nothing gets lower than its content.
  const { flex, ...others } = resolved;
  return flex === 0 ? { flexGrow: 0, flexShrink: 0, ...others } : { minHeight: 'auto' as const, ...resolved };
}

function Item({ item, level }: { item: MarketingItem; level: number }) {
  const { component, config, content, style: written, ...inputs } = item;
  const style = useMemo(() => resolveStyle(written), [written]);
  const Drawn = getComponent(component);
  const children = asObject(content) as MarketingItems | undefined;
  return (
    <Drawn {...inputs} component={component} config={asObject(config)} content={children} style={style}>
      <ItemList {...children} level={level + 1} />
    </Drawn>
  );
}

/** Draws items one after the other. What an item doesn't say itself comes from the defaults, key by key. */
export const ItemList = memo(({ items, defaults, level = 0 }: MarketingItems & { level?: number }) => {
  if (!Array.isArray(items) || level > DEEPEST_LEVEL) return null;
  return items.filter(isPlainObject).map((item, index) => {
    const merged: MarketingItem = { ...asObject(defaults), ...item };
    return (
      <ComponentBoundary key={index} name={merged.component}>
        <Item item={merged} level={level} />
      </ComponentBoundary>
    );
  });
});
