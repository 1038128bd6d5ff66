import { Component, memo, type PropsWithChildren, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { type ScaledStyle, ScaledStyleSheet } from '@/components';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { isPlainObject } from '@/utils/objects';
import { isWeb } from '@/utils/platform';
import type { MarketingItem } from '../types';
import { getComponent } from './getComponent';

/** Leaves out a component that can't be drawn: documents come from outside. */
class ComponentBoundary extends Component<PropsWithChildren<{ name: unknown }>, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    AnalyticsService.exception('marketing_component_failed', error, { name: this.props.name });
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

// Phones know no others. In a browser those would leave the page's own place.
const positions = ['absolute', 'relative', 'static'];

const asObject = (value: unknown) => (isPlainObject(value) ? value : undefined);

function resolveStyle(style: unknown) {
  if (!isPlainObject(style)) return undefined;
  const { item } = ScaledStyleSheet.create({ item: style as ScaledStyle });
  const resolved = { ...StyleSheet.flatten(item) };
  if (!positions.includes(resolved.position as string)) delete resolved.position;
  // Pages say "none" for a line that doesn't wrap, which phones don't know.
  if ((resolved.flexWrap as string) === 'none') resolved.flexWrap = 'nowrap';
  if (!isWeb || resolved.flex === undefined) return resolved;
  // As on phones: 0 means as wide as the content, and nothing gets lower than its content.
  const { flex, ...others } = resolved;
  return flex === 0 ? { flexGrow: 0, flexShrink: 0, ...others } : { minHeight: 'auto' as const, ...resolved };
}

function Item({ item }: { item: MarketingItem }) {
  const { component, config, content, style: written, ...inputs } = item;
  const style = useMemo(() => resolveStyle(written), [written]);
  const Drawn = getComponent(component);
  return (
    <Drawn {...inputs} component={component} config={asObject(config)} content={content} style={style}>
      <ItemList items={content?.items} />
    </Drawn>
  );
}

/** Draws the items of a laid out document one after the other. */
export const ItemList = memo(({ items = [] }: { items?: MarketingItem[] }) =>
  items.map((item, index) => (
    <ComponentBoundary key={index} name={item.component}>
      <Item item={item} />
    </ComponentBoundary>
  )),
);
