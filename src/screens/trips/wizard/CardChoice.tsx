import { View } from '@/components';
import { TripControlCard, type TripControlCardProps } from './TripControlCard';

interface Props {
  id: string;
  label: string;
  options: Omit<TripControlCardProps, 'id'>[];
  /** Puts the cards side by side. */
  isRow?: boolean;
}

/** The answers to a question as cards. */
export function CardChoice({ id, label, options, isRow }: Props) {
  const cards = options.map((option) => (
    <View key={String(option.value)} style={isRow && { flex: 1 }}>
      <TripControlCard id={id} {...option} />
    </View>
  ));
  return (
    <View role="radiogroup" aria-label={label}>
      {isRow ? <View.Row gap="mediumSmall">{cards}</View.Row> : cards}
    </View>
  );
}
