/*
 * Gives its children the side padding and bottom margin of a profile section.
 */
import type { ReactNode } from 'react';
import { View } from '@/components';

export const ProfileSection = ({ children }: { children: ReactNode }) => (
  <View.Column paddingHorizontal="mediumLarge" marginBottom="medium">
    {children}
  </View.Column>
);
