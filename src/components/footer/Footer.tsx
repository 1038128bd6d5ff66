import type { ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useInsetsPadding } from '../hooks';
import { type ColorToken, readableColumn, ScaledStyleSheet, shadows, standardsParser } from '../theme';
import { View } from '../view';

export interface FooterProps {
  children?: ReactNode;
  backgroundColor?: ColorToken;
  /** Drawn above the content, from edge to edge. */
  Heading?: ReactNode;
  /** Drawn below the content, from edge to edge. */
  Ending?: ReactNode;
  /** The bar sits above the tab bar, which covers the bottom inset itself. */
  aboveTab?: boolean;
  onLayout?(event: LayoutChangeEvent): void;
  /** Pins the bar to the bottom. */
  applyFooterStyle?: boolean;
  disablePaddingTop?: boolean;
  adjustBottomPaddingPixels?: number;
  adjustTopPaddingPixels?: number;
}

export function Footer({
  children,
  backgroundColor = '$colors-baseWhite',
  Heading,
  Ending,
  aboveTab = false,
  onLayout,
  applyFooterStyle = true,
  disablePaddingTop = false,
  adjustBottomPaddingPixels = 0,
  adjustTopPaddingPixels = 0,
}: FooterProps) {
  const { bottom } = useInsetsPadding();
  const padding = standardsParser('mediumSmall', true);
  return (
    <View.Column
      backgroundColor={backgroundColor}
      onLayout={onLayout}
      style={[
        styles.shadow,
        applyFooterStyle && styles.pinned,
        { paddingBottom: (aboveTab ? padding : bottom) + adjustBottomPaddingPixels },
      ]}
    >
      {Heading}
      <View
        style={[
          readableColumn,
          styles.content,
          {
            paddingTop: (disablePaddingTop ? 0 : padding) + adjustTopPaddingPixels,
          },
        ]}
      >
        {children}
      </View>
      {Ending}
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  shadow: shadows.footer,
  pinned: { position: 'absolute', bottom: 0, width: '100%' },
  content: { paddingHorizontal: '@mediumLarge' },
});
