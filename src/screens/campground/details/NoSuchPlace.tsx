import { type Fetched, FetchPlaceholder, Text, View } from '@/components';

/** What a link names need not be there. */
const noSuchPlace = (
  <View.Column alignItems="center" gap="base">
    <Text.Title accessibilityRole="header">This place isn’t here</Text.Title>
    <Text.Body textAlign="center">The link may be out of date, or the place is no longer listed.</Text.Body>
  </View.Column>
);

/** In the place of a page of which nothing has arrived. */
export function NoSuchPlace({ fetched }: { fetched: Fetched }) {
  return (
    <View.Column flex={1} justifyContent="center" padding="mediumLarge">
      <FetchPlaceholder fetched={fetched} empty={noSuchPlace} failureText="This place couldn’t be loaded." />
    </View.Column>
  );
}
