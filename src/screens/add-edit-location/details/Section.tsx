/*
 * Sets a group of fields apart with a divider and a title that screen readers announce as a
 * header.
 */
import type { ReactNode } from 'react';
import { Text, View } from '@/components';

interface Props {
  header: string;
  children?: ReactNode;
}

export const Section = ({ header, children }: Props) => (
  <>
    <View.Divider marginVertical="mediumLarge" />
    <Text.Title textAlign="left" accessibilityRole="header">
      {header}
    </Text.Title>
    <View.Column marginTop="mediumLarge">{children}</View.Column>
  </>
);
