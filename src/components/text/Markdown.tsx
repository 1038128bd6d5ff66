import MarkdownIt from 'markdown-it';
import { type ReactNode, useMemo } from 'react';
import { View } from '../view';
import { MarkdownBlock } from './MarkdownBlock';
import { buildMarkdownTree } from './markdownTree';

const parser = new MarkdownIt({ linkify: true, typographer: true });

/** Draws a Markdown text in the app's typography. */
export function Markdown({ children = '' }: { children?: ReactNode }) {
  const text = Array.isArray(children) ? children.join('') : String(children ?? '');
  const blocks = useMemo(() => buildMarkdownTree(parser.parse(text, {})), [text]);
  return (
    <View.Column>
      {blocks.map((block, index) => (
        <MarkdownBlock key={index} node={block} />
      ))}
    </View.Column>
  );
}
