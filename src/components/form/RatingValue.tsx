import { Text } from '@/components/text';
import { useFormValue } from './useForm';

export function getRatingText(rating: unknown): string {
  const value = String(rating ?? 'any');
  if (value === 'any') return '(ANY RATING)';
  return Number(value) > 0 ? `(${value} STAR)` : `(${value.toUpperCase()})`;
}

/** The chosen minimum rating, beside the title of its group. */
export const RatingValue = () => (
  <Text.BodySmallBold fontColor="$colors-interactionActive" marginLeft="base">
    {getRatingText(useFormValue('rating'))}
  </Text.BodySmallBold>
);
