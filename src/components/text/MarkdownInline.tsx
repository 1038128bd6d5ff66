import { Text as PlatformText, type TextProps, type TextStyle } from 'react-native';
import { isWeb } from '@/utils/platform';
import type { MarkdownNode } from './markdownTree';
import { markdownStyles } from './typography';
import { useOnLinkPressed } from './useOnLinkPressed';

const styles: Record<string, TextStyle> = {
  strong: markdownStyles.strong,
  em: markdownStyles.em,
  s: { textDecorationLine: 'line-through' },
};

function Link({ node }: { node: MarkdownNode }) {
  const onLinkPressed = useOnLinkPressed();
  const { href } = node.attributes;
  const open = () => onLinkPressed(href);
  // A real link in the browser, for the keyboard and the context menu; opening it stays ours.
  const platformProps = isWeb
    ? {
        href,
        onClick: (event: Event) => {
          event.preventDefault();
          open();
        },
      }
    : { onPress: open, accessibilityRole: 'link' };
  return (
    <PlatformText style={markdownStyles.link} {...(platformProps as TextProps)}>
      <MarkdownInline nodes={node.children} />
    </PlatformText>
  );
}

/** The running text of a paragraph; it draws inside a text. */
export function MarkdownInline({ nodes }: { nodes: MarkdownNode[] }) {
  return nodes.map((node, index) => {
    if (node.tag === 'a') return <Link key={index} node={node} />;
    if (node.tag === 'br') return '\n';
    if (node.tag === 'softbreak') return ' ';
    if (node.tag === 'html_inline') return /^<br\b/i.test(node.text) ? '\n' : null;
    if (node.children.length === 0) return node.text;
    return (
      <PlatformText key={index} style={styles[node.tag]}>
        <MarkdownInline nodes={node.children} />
      </PlatformText>
    );
  });
}
