import { useContext } from 'react';
import { Text as PlatformText, type TextStyle } from 'react-native';
import { useLineCount } from '@/platform/textLines';
import { isWeb } from '@/utils/platform';
import { Image } from '../image';
import { ScaledStyleSheet } from '../theme';
import { View } from '../view';
import { MarkdownInline } from './MarkdownInline';
import type { MarkdownNode } from './markdownTree';
import { TextGroupContext } from './TextGroupContext';
import { markdownStyles } from './typography';
import { useIsHorizontalTablet } from './useIsHorizontalTablet';

const headings: Record<string, TextStyle> = {
  h1: markdownStyles.heading1,
  h2: markdownStyles.heading2,
  h3: markdownStyles.heading3,
  h4: markdownStyles.heading4,
  h5: markdownStyles.heading5,
  h6: markdownStyles.heading6,
};

// A line height of 0 means the font's own on phones, but would fold the lines together in a browser.
const ownLineHeight: TextStyle = { lineHeight: isWeb ? undefined : 0 };

function Paragraph({ node }: { node: MarkdownNode }) {
  const isHorizontalTablet = useIsHorizontalTablet();
  const { style: groupStyle, numberOfLines, onLineCount, testID } = useContext(TextGroupContext);
  const lineCount = useLineCount(numberOfLines ? undefined : onLineCount);
  const heading = headings[node.tag];
  const style = heading ?? [markdownStyles.body, isHorizontalTablet && ownLineHeight];
  return (
    <PlatformText
      {...lineCount}
      testID={testID}
      numberOfLines={numberOfLines}
      style={[style, styles.paragraph, groupStyle]}
      {...(heading && { accessibilityRole: 'header' })}
    >
      <MarkdownInline nodes={node.children} />
    </PlatformText>
  );
}

function List({ node }: { node: MarkdownNode }) {
  const first = Number(node.attributes.start ?? 1);
  return (
    <View style={styles.paragraph}>
      {node.children.map((item, index) => (
        <View.Row key={index}>
          <PlatformText style={[markdownStyles.body, styles.marker]}>
            {node.tag === 'ol' ? `${first + index}.` : '•'}
          </PlatformText>
          <View.Column flex>
            {item.children.map((child, position) => (
              <MarkdownBlock key={position} node={child} />
            ))}
          </View.Column>
        </View.Row>
      ))}
    </View>
  );
}

export function MarkdownBlock({ node }: { node: MarkdownNode }) {
  switch (node.tag) {
    case 'ul':
    case 'ol':
      return <List node={node} />;
    case 'hr':
      return <View.Divider marginVertical="medium" />;
    case 'code':
      return <PlatformText style={[markdownStyles.body, styles.code]}>{node.text.trimEnd()}</PlatformText>;
    case 'blockquote':
      return (
        <View style={styles.quote}>
          {node.children.map((child, index) => (
            <MarkdownBlock key={index} node={child} />
          ))}
        </View>
      );
    default: {
      const picture = node.children[0]?.children;
      if (picture?.length === 1 && picture[0].tag === 'img') {
        const { src } = picture[0].attributes;
        return (
          <View style={styles.picture}>
            <Image uri={src} resizeMode="contain" accessibilityLabel={picture[0].text || undefined} />
          </View>
        );
      }
      return <Paragraph node={node} />;
    }
  }
}

const styles = ScaledStyleSheet.create({
  paragraph: { marginVertical: '@small' },
  marker: { minWidth: '@mediumLarge', marginVertical: '@small' },
  code: { backgroundColor: '$colors-baseNeutral', padding: '@base', borderRadius: '@borderRadiusMedium' },
  quote: { borderLeftWidth: 3, borderLeftColor: '$colors-baseTint', paddingLeft: '@mediumSmall' },
  picture: { width: '100%', height: '180@vs', marginVertical: '@base' },
});
