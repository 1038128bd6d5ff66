/*
 * Shows the rating component with a fraction, with a label, and with neither a rating nor reviews,
 * then once as an input whose updates go back into state. Two bulleted lists follow, the second
 * cut to two items and given its own bullet size and spacing.
 */
import { useState } from 'react';
import { Rating, Text, UnorderedList, View } from '@/components';
import { Section } from './Section';

const items = [
  'Any site for 2 nights',
  'Tents and vans up to 20 feet, on weekdays and on weekends',
  'June to August',
];

export function RatingSection() {
  const [rating, setRating] = useState(3);
  return (
    <Section title="Ratings and lists">
      <Rating rating={3.74} size="medium" reviewCount={12} />
      <Rating rating={5} size="mediumLarge" label="Excellent" />
      <Rating size="medium" reviewCount={0} />
      <View.Row alignItems="center">
        <Rating rating={rating} size="largeXLarge" updateRating={(update) => setRating(update.rating)} />
      </View.Row>
      <UnorderedList listItems={items} ListItemComponent={Text.BodySmall} />
      <UnorderedList
        listItems={items.slice(0, 2)}
        ListItemComponent={Text.Body}
        bulletGradient
        bulletDimension={8}
        bulletSpacing={{ right: 'medium' }}
      />
    </Section>
  );
}
