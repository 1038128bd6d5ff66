import type { ReactNode } from 'react';
import { ScrollView, scaleParser, standardsParser, useInsetsPadding, View } from '@/components';

/** What the footer covers at the end of a step. */
export const useFooterSpace = () => scaleParser('60@vs') + useInsetsPadding().bottom;

/** The scrolling part of a step; its end comes clear of the footer. */
export function StepBody({ children }: { children: ReactNode }) {
  const paddingBottom = useFooterSpace();
  return (
    <View.Column flex>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{
          paddingHorizontal: standardsParser('mediumLarge'),
          paddingBottom,
        }}
      >
        {children}
      </ScrollView>
    </View.Column>
  );
}
