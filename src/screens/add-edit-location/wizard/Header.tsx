import { Text, View } from '@/components';

interface Props {
  title: string;
  description?: string;
}

/** What a step is about. */
export const Header = ({ title, description }: Props) => (
  <View.Column alignItems="center" paddingTop="medium" paddingBottom="mediumLarge">
    <Text.SubHeader accessibilityRole="header">{title}</Text.SubHeader>
    {description ? (
      <Text.Body textAlign="center" marginTop="base">
        {description}
      </Text.Body>
    ) : null}
  </View.Column>
);
