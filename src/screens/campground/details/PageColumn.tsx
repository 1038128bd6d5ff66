import type { ReactNode } from 'react';
import { readableColumn, View } from '@/components';

/**
 * A stretch of a place's page. Phones keep what is being read in its place while something arrives above it, as long as
 * that is another child of the scroll view.
 */
export const PageColumn = ({ children, testID }: { children: ReactNode; testID?: string }) => (
  <View style={readableColumn}>
    <View.Column marginHorizontal="mediumLarge" testID={testID}>
      {children}
    </View.Column>
  </View>
);
