import { Suspense } from 'react';
import { lazyComponent } from '../lazyComponent';
import type { MarkdownProps } from './Markdown';

const Markdown = lazyComponent(() => import('./Markdown'), 'Markdown');

/** Draws a Markdown text in the app's typography. The parser loads with the first such text. */
export function LazyMarkdown(props: MarkdownProps) {
  return (
    <Suspense fallback={null}>
      <Markdown {...props} />
    </Suspense>
  );
}
