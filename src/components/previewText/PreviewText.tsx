import { useMemo, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '../text';
import { Markdown } from '../text/Markdown';
import { TextGroupContext } from '../text/TextGroupContext';
import { EventedTouchableOpacity } from '../touchable';
import { getPreviewBody } from './getPreviewBody';

export interface PreviewTextProps {
  /** Markdown is allowed. */
  body: string;
  expanderText?: string;
  collapserText?: string;
  numCollapsedLines?: number;
  /** Whether the text may be collapsed at all. */
  expandable?: boolean;
  bodyStyle?: StyleProp<TextStyle>;
  expanderTextStyle?: StyleProp<TextStyle>;
  /** Cuts a collapsed text with headings, whose every paragraph has lines of its own. */
  charLimit?: number;
  /** Where the link leads, instead of opening the text in its place. */
  openDescriptionDrawer?(): void;
}

/** Apart, because a pressed element is reported with the texts that it holds itself. */
const PreviewBody = ({ body }: { body: string }) => <Markdown takesHtml>{body}</Markdown>;

/** A text of somebody's own, collapsed when it turns out to be long. */
export function PreviewText({
  body,
  expanderText = 'Read More',
  collapserText = 'Read Less',
  numCollapsedLines = 1,
  expandable = false,
  bodyStyle,
  expanderTextStyle,
  charLimit = 300,
  openDescriptionDrawer,
}: PreviewTextProps) {
  const [isExpanded, setIsExpanded] = useState(true);
  const [isLong, setIsLong] = useState(false);
  const toggle = () => setIsExpanded(!isExpanded);

  const textGroup = useMemo(() => {
    const onLineCount = (lines: number) => {
      if (lines <= numCollapsedLines) return;
      setIsLong(true);
      setIsExpanded(false);
    };
    return {
      testID: 'preview_textgroup',
      style: bodyStyle,
      numberOfLines: isExpanded ? undefined : numCollapsedLines,
      onLineCount: expandable && !isLong ? onLineCount : undefined,
    };
  }, [bodyStyle, isExpanded, isLong, expandable, numCollapsedLines]);

  return (
    <EventedTouchableOpacity
      testID="preview_text_toggle"
      eventID="preview_text_toggle"
      // A larger target for fingers; everybody else has the link.
      accessible={false}
      focusable={false}
      accessibilityRole="none"
      onPress={isLong && !openDescriptionDrawer ? toggle : undefined}
    >
      <TextGroupContext value={textGroup}>
        <PreviewBody body={getPreviewBody(body, isExpanded ? undefined : charLimit)} />
      </TextGroupContext>
      {isLong && (
        <Text.Body
          fontColor="$colors-interactionPrimary"
          alignSelf="flex-start"
          eventID="preview_text_toggle"
          onPress={openDescriptionDrawer ?? toggle}
          style={expanderTextStyle}
        >
          {isExpanded ? collapserText : expanderText}
        </Text.Body>
      )}
    </EventedTouchableOpacity>
  );
}
