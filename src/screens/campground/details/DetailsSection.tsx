import type { ReactNode } from 'react';
import { Text, View } from '@/components';

/** A titled part of a place's page. The page keeps the parts apart. */
export function DetailsSection({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <View.Column gap="medium">
      <Text.SubHeader textAlign="left" accessibilityRole="header">
        {title}
      </Text.SubHeader>
      {children}
    </View.Column>
  );
}
