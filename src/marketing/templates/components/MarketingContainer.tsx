/*
 * Lays its children out in a column, padded at the top and bottom by the screen's insets, and can
 * report its layout to the host as the page's title or subheader.
 */
import { useInsets, useInsetsPadding, View } from '@/components';
import { useRenderer } from '../MarketingContext';
import type { TemplateProps } from './TemplateProps';

type Edge = 'top' | 'bottom' | 'header';
type Edges = Partial<Record<'top' | 'bottom', Edge>>;

interface Config {
  /** Tells the host where the page's title stands. */
  isTitle: boolean;
  isSubHeader: boolean;
  limitWidthForTablets: boolean;
  insets: Edges;
  /** The same, never flush with the edge of the screen. */
  insetsPadding: Edges;
}

export function MarketingContainer({ config = {}, style, children }: TemplateProps<Config>) {
  const { isTitle, isSubHeader, limitWidthForTablets, insets, insetsPadding } = config;
  const [{ onTitleLayout, onSubHeaderLayout }] = useRenderer();
  const exact = useInsets();
  const padded = useInsetsPadding();
  // For each side `insets` wins over `insetsPadding`: `{ top: 'header' }` in `insets` pads the top
  // by exactly the header's inset. With neither, the lookup gives `undefined` and no padding. The
  // document's own style comes later and overrides both.
  const getPadding = (side: 'top' | 'bottom') => {
    const edge = insets?.[side];
    if (edge) return exact[edge];
    return padded[insetsPadding?.[side] as Edge];
  };
  return (
    <View.Column
      limitWidthForTablets={limitWidthForTablets === true}
      onLayout={(isTitle && onTitleLayout) || (isSubHeader && onSubHeaderLayout) || undefined}
      style={[{ paddingTop: getPadding('top'), paddingBottom: getPadding('bottom') }, style]}
    >
      {children}
    </View.Column>
  );
}
