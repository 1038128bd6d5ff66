import { Text } from '../text';

export interface PreviewTextProps {
  /** Markdown is allowed. */
  body: string;
  expanderText?: string;
  collapserText?: string;
  numCollapsedLines?: number;
  /** Whether the text may be collapsed at all. */
  expandable?: boolean;
  /** Where the link leads, instead of opening the text in its place. */
  openDescriptionDrawer?(): void;
}

/** A text of somebody's own, at first only its beginning. */
export function PreviewText({ body }: PreviewTextProps) {
  return <Text.Markdown>{body}</Text.Markdown>;
}
