import { type ReactNode, Suspense } from 'react';
import { lazyComponent } from '../lazyComponent';

const Markdown = lazyComponent(() => import('./Markdown'), 'Markdown');

/** Draws a Markdown text in the app's typography. The parser loads with the first such text. */
export function LazyMarkdown({ children }: { children?: ReactNode }) {
  return (
    <Suspense fallback={null}>
      <Markdown>{children}</Markdown>
    </Suspense>
  );
}
