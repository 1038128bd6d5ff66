import { type Fetched, FetchPlaceholder, Icon, Text, View } from '@/components';
import { NavContainer } from '@/navigation/headers';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';

/** Stands in the place of a trip that is not there yet, or can't be had. */
export function MissingTrip({ fetched }: { fetched: Fetched }) {
  const { goBack } = useSafeNavigation();
  return (
    <>
      <NavContainer>
        <NavContainer.NavButtonContainer>
          <Icon icon="chevronLeft" size="medium" accessibilityLabel="Back" onPress={() => goBack()} />
        </NavContainer.NavButtonContainer>
      </NavContainer>
      <View.Column flex={1} justifyContent="center" padding="mediumLarge">
        <FetchPlaceholder
          fetched={fetched}
          failureText="The trip couldn’t be loaded."
          empty={fetched.state === 'missing' && <Text.Body textAlign="center">This trip is gone.</Text.Body>}
        />
      </View.Column>
    </>
  );
}
