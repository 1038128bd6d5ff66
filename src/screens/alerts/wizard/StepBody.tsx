import type { ReactNode } from 'react';
import { ScrollView, scaleParser, standardsParser, useInsetsPadding, View } from '@/components';

/** The scrolling part of a step; its end comes clear of the footer. */
export function StepBody({ children }: { children: ReactNode }) {
  const { bottom } = useInsetsPadding();
  return (
    <View.Column flex>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{
          paddingHorizontal: standardsParser('mediumLarge'),
          paddingBottom: scaleParser('60@vs') + bottom,
        }}
      >
        {children}
      </ScrollView>
    </View.Column>
  );
}
