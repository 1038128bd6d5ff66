import { Text } from '@/components';
import { useFormActions } from '@/components/form/useForm';

interface Props {
  /** The header shows the step's title once this one has scrolled away. */
  isFirst?: boolean;
  children: string;
}

/** Asks a question of a step. */
export function StepTitle({ isFirst, children }: Props) {
  const { onTitleLayout } = useFormActions();
  return (
    <Text.Title
      textAlign="left"
      marginTop={isFirst ? 'base' : 'mediumLarge'}
      marginBottom="medium"
      accessibilityRole="header"
      onLayout={isFirst ? onTitleLayout : undefined}
    >
      {children}
    </Text.Title>
  );
}
