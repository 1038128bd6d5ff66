/*
 * Draws a document's text with the page's parameters filled in. The text is a string or a list of
 * styled segments, unless `textAction` picks a sentence that the app words itself. `draw` walks
 * through either form and calls itself for each segment.
 */
import { Text, type TextStyle } from 'react-native';
import { maxFontSizeMultiplier, View } from '@/components';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { isPlainObject } from '@/utils/objects';
import { decodeEntities, readText } from '../fillPlaceholders';
import { useRenderer } from '../MarketingContext';
import type { TemplateProps } from './TemplateProps';

interface Segment {
  config?: { text?: unknown };
  style?: TextStyle;
}

interface Config {
  text: string | Segment[];
  /** In place of a text that turns out empty. */
  defaultText: string;
  /** Names a text that the app writes. */
  textAction: string;
  /** Leads the text, in a style of its own. */
  spanText: string;
  spanTextStyle: TextStyle;
}

interface Props extends TemplateProps<Config> {
  allowFontScaling?: boolean;
}

function useActionText(textAction: unknown) {
  // Read before the check, because a hook has to run on every render.
  const scans = useAppSelector(selectCurrentUser)?.totalOrvoScans;
  if (textAction !== 'yourOrvoMembershipBody') return undefined;
  // Only a missing number is left out: 0 still reads "0 scans", while without one the sentence
  // says "includes scans!".
  const count = scans === undefined || scans === null ? '' : `${scans} `;
  return `Your Orvo membership includes ${count}scans! Create a new Quarvel Alert so we can scan sold-out campgrounds for you.`;
}

export function MarketingText({ config = {}, style, allowFontScaling }: Props) {
  const { defaultText, spanText, spanTextStyle, textAction } = config;
  const [{ params }] = useRenderer();
  const text = useActionText(textAction) ?? config.text;
  const scaling = { allowFontScaling: allowFontScaling !== false, maxFontSizeMultiplier };

  const draw = (value: unknown, ownStyle?: TextStyle, key?: number) => {
    // A segment's text may be a list again. Segments lie inside the outer text and so inherit its
    // style; entries that are no objects are skipped.
    if (Array.isArray(value)) {
      return (
        <Text key={key} style={ownStyle} {...scaling}>
          {value
            .filter(isPlainObject)
            .map((segment: Segment, index) => draw(segment.config?.text, segment.style, index))}
        </Text>
      );
    }
    // Only strings get this far: a number draws nothing, not even `defaultText`.
    if (typeof value !== 'string') return null;
    // The span and the default apply to each string, so in a list every text segment gets its own.
    return (
      <Text key={key} style={ownStyle} {...scaling}>
        {spanText ? <Text style={spanTextStyle}>{decodeEntities(String(spanText))}</Text> : null}
        {readText(value, params) || decodeEntities(String(defaultText ?? ''))}
      </Text>
    );
  };
  return <View>{draw(text, style)}</View>;
}
