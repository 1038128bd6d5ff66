import type { ReactNode } from 'react';
import { Text, View } from '@/components';

interface Props {
  title: string;
  children: ReactNode;
}

export const Section = ({ title, children }: Props) => (
  <View.Column gap="mediumSmall" marginTop="mediumLarge">
    <Text.BodyBold accessibilityRole="header">{title}</Text.BodyBold>
    {children}
  </View.Column>
);
