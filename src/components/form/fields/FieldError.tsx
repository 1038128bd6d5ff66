import { Text } from '@/components/text';

/** The messages of a field, below its control. */
export function FieldError({ error }: { error: string[] | undefined }) {
  if (!error?.length) return null;
  return (
    <Text.Body fontColor="$colors-interactionErrorRed" accessibilityRole="alert">
      {error.join('\n')}
    </Text.Body>
  );
}
