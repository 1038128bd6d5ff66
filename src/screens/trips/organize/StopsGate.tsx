import type { ReactNode } from 'react';
import { FetchPlaceholder, Text, View } from '@/components';
import { useStopsLoad } from '../hooks/useStopsLoad';

/** Holds back what is made from the stops of the displayed trip until they are there. */
export function StopsGate({ children }: { children: ReactNode }) {
  const fetched = useStopsLoad();
  if (fetched.state === 'loaded') return children;
  return (
    <View.Column flex padding="mediumLarge" backgroundColor="$colors-baseWhite">
      <FetchPlaceholder
        fetched={fetched}
        failureText="The stops couldn’t be loaded."
        empty={<Text.Body textAlign="center">This trip is gone.</Text.Body>}
      />
    </View.Column>
  );
}
