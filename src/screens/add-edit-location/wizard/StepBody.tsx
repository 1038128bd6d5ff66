import type { ReactNode } from 'react';
import { ScrollView, standardsParser } from '@/components';

interface Props {
  children: ReactNode;
  footerHeight: number;
}

/** The scrolling part of a step; its end comes clear of the footer. */
export const StepBody = ({ children, footerHeight }: Props) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={{
      paddingHorizontal: standardsParser('mediumLarge'),
      paddingBottom: footerHeight + standardsParser('medium'),
    }}
  >
    {children}
  </ScrollView>
);
