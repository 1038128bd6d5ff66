import MarkdownIt from 'markdown-it';
import { type ReactNode, useMemo } from 'react';
import { View } from '../view';
import { MarkdownBlock } from './MarkdownBlock';
import { buildMarkdownTree } from './markdownTree';

const options = { linkify: true, typographer: true };
const parser = new MarkdownIt(options);
const htmlParser = new MarkdownIt({ ...options, html: true }).disable('html_block');

export interface MarkdownProps {
  children?: ReactNode;
  /** Takes "<br>" for a line break and leaves out any other tag; without it tags are plain text. */
  takesHtml?: boolean;
}

/** Draws a Markdown text in the app's typography. */
export function Markdown({ children = '', takesHtml }: MarkdownProps) {
  const text = Array.isArray(children) ? children.join('') : String(children ?? '');
  const blocks = useMemo(
    () => buildMarkdownTree((takesHtml ? htmlParser : parser).parse(text, {})),
    [text, takesHtml],
  );
  return (
    <View.Column>
      {blocks.map((block, index) => (
        <MarkdownBlock key={index} node={block} />
      ))}
    </View.Column>
  );
}
