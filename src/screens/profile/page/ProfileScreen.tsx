/*
 * Requests the user named in the route once on mounting and shows the profile when useUser yields
 * a record with an id.
 */
import { getUser } from '@/actions/fetch';
import { FetchPlaceholder, Text, useFetched, useMountEffect, View } from '@/components';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useUser } from '../useUser';
import { User } from './User';

/** The profile page of the stack's user. */
export function ProfileScreen() {
  const { userId } = useRouteParams<'Profile'>();
  const user = useUser();
  const fetched = useFetched(userId ? getUser(userId) : null);
  useMountEffect(fetched.load);
  // The record decides, not the fetch: a user already at hand is shown at once, even while the
  // request runs or after it failed.
  if (!user.id)
    return (
      <View.Column flex justifyContent="center" padding="mediumLarge" backgroundColor="$colors-baseWhite">
        <FetchPlaceholder
          fetched={fetched}
          failureText="The profile couldn’t be loaded."
          empty={
            <Text.Body textAlign="center">This member isn’t here. The link may be out of date.</Text.Body>
          }
        />
      </View.Column>
    );
  return <User user={user} />;
}
