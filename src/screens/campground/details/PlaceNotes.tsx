import { Text, View } from '@/components';
import { Markdown } from '@/components/text/Markdown';
import { getPlaceNotes } from './getPlaceNotes';
import { useCampground } from './useCampground';
import { usePlaceType } from './usePlaceType';

/** What kind of place this is, what it costs and how it is reserved, in words. */
export function PlaceNotes() {
  const notes = getPlaceNotes(useCampground(), usePlaceType());
  return notes.map(({ title, text }) => (
    <View.Column key={title} marginBottom="medium">
      <Text.TitleXSmallSans textAlign="left" accessibilityRole="header">
        {title}
      </Text.TitleXSmallSans>
      <Markdown>{text}</Markdown>
    </View.Column>
  ));
}
