import { type ComponentProps, Suspense } from 'react';
import { Text as PlatformText } from 'react-native';
import { lazyComponent } from '../lazyComponent';
import type { MarkdownProps } from './Markdown';
import { makeTypographyText, type TypographyText } from './TypographyText';
import { baseStyles, type TypographyName } from './typography';

const Markdown = lazyComponent(() => import('./Markdown'), 'Markdown');

/** Draws a Markdown text in the app's typography. The parser loads with the first such text. */
function LazyMarkdown(props: MarkdownProps) {
  return (
    <Suspense fallback={null}>
      <Markdown {...props} />
    </Suspense>
  );
}

export type TextMember = Capitalize<TypographyName>;

function BaseText(props: ComponentProps<typeof PlatformText>) {
  return <PlatformText adjustsFontSizeToFit {...props} />;
}
BaseText.displayName = 'Text';

const members = Object.fromEntries(
  (Object.keys(baseStyles) as TypographyName[]).map((name) => {
    const member = name[0].toUpperCase() + name.slice(1);
    return [member, makeTypographyText(`Text.${member}`, name)];
  }),
) as Record<TextMember, TypographyText>;

/** Plain text, and one member for each typography: `Text.Body`, `Text.CtaButton`, `Text.SubHeader`. */
export const Text = Object.assign(BaseText, members, { Markdown: LazyMarkdown });
