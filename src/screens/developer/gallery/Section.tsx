/*
 * Frames a group of samples under a left-aligned title, which screen readers announce as a header,
 * and a divider.
 */
import type { ReactNode } from 'react';
import { Text, View } from '@/components';

export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View.Column marginBottom="large" gap="mediumSmall">
      <Text.TitleXSmallSans textAlign="left" accessibilityRole="header">
        {title}
      </Text.TitleXSmallSans>
      <View.Divider />
      {children}
    </View.Column>
  );
}
