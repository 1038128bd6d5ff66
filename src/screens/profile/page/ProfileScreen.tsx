import { getUser } from '@/actions/fetch';
import { LoadFailure, useFetched, useMountEffect, View } from '@/components';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useUser } from '../useUser';
import { User } from './User';

/** The profile page of the stack's user. */
export function ProfileScreen() {
  const { userId } = useRouteParams<'Profile'>();
  const user = useUser();
  const fetched = useFetched(userId ? getUser(userId) : null);
  useMountEffect(fetched.load);
  if (!user.id && fetched.state === 'failed')
    return (
      <View.Column flex justifyContent="center" padding="mediumLarge" backgroundColor="$colors-baseWhite">
        <LoadFailure text="The profile couldn’t be loaded." onRetry={fetched.load} />
      </View.Column>
    );
  return <User user={user} />;
}
