import type { Token } from 'markdown-it';

export interface MarkdownNode {
  /** The element's HTML tag, or the token's type where it has none ("text", "inline"). */
  tag: string;
  text: string;
  attributes: Record<string, string>;
  children: MarkdownNode[];
}

/** Nests the parser's flat list of opening and closing tokens. */
export function buildMarkdownTree(tokens: Token[]): MarkdownNode[] {
  const root: MarkdownNode = { tag: 'root', text: '', attributes: {}, children: [] };
  const open = [root];
  for (const token of tokens) {
    if (token.nesting === -1) {
      open.pop();
      continue;
    }
    const node: MarkdownNode = {
      tag: token.tag || token.type,
      text: token.content,
      attributes: Object.fromEntries(token.attrs ?? []),
      children: token.children ? buildMarkdownTree(token.children) : [],
    };
    open[open.length - 1].children.push(node);
    if (token.nesting === 1) open.push(node);
  }
  return root.children;
}
